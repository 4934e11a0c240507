import { node, packages, run } from './setup.mjs';

await packages();
run('vite', 'build', '--ssr', 'bench/step.ts', '--outDir', 'dist/bench', '--logLevel', 'warn');
node('dist/bench/step.js');
