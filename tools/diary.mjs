import { installPackages, runTool } from './setup.mjs';

// Prints the readings of the ship during a lesson: `npm run diary -- l-fofilter fo.pressure rpm`.
await installPackages();
process.env.DIARY = process.argv.slice(2).join(' ');
runTool('vitest', 'run', 'tests/lessons/diary.test.ts');
