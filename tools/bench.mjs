import { installPackages, runNode, runTool } from './setup.mjs';

await installPackages();
runTool('vite', 'build', '--ssr', 'bench/step.ts', '--outDir', 'dist/bench', '--logLevel', 'warn');
runNode('dist/bench/step.js');
