import { packages, run } from './setup.mjs';

// Prints the readings of the ship during a lesson: `npm run diary -- l-fofilter fo.pressure rpm`.
await packages();
process.env.DIARY = process.argv.slice(2).join(' ');
run('vitest', 'run', 'tests/lessons/diary.test.ts');
