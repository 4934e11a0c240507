import { packages, run } from './setup.mjs';

await packages();
run('vite', ...process.argv.slice(2));
