import { packages, run } from './setup.mjs';

packages();
run('npx', 'vite', 'build', '--ssr', 'bench/step.ts', '--outDir', 'dist/bench', '--logLevel', 'warn');
run('node', 'dist/bench/step.js');
