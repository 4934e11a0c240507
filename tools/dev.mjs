import { installPackages, runTool } from './setup.mjs';

await installPackages();
runTool('vite', ...process.argv.slice(2));
