import { packages, run } from './setup.mjs';

// The long runs: days at sea, thousands of operations, hundreds of saves. `npm run soak -- quiet` runs one of them.
packages();
process.env.SOAK = '1';
const files = process.argv.slice(2).map(name => (name === 'faults' ? 'tests/plant/faults' : `tests/soak/${name}`));
run(
  'vitest',
  'run',
  ...(files.length ? files : ['tests/soak', 'tests/plant/faults']),
  '--testTimeout=3600000',
  '--maxWorkers=4',
);
