import { build, findChromium, installPackages, runTool } from './setup.mjs';

// Runs the long tests: days at sea, thousands of operations, hundreds of saves. `npm run soak -- quiet` runs one of them.
await installPackages();
process.env.CHROMIUM = findChromium();
await build(); // the test of framed keys needs the built page
process.env.SOAK = '1';
const ELSEWHERE = { faults: ['tests/plant/faults'], lessons: ['tests/lessons', 'tests/page/framed-keys'] };
const files = process.argv.slice(2).flatMap(name => ELSEWHERE[name] ?? `tests/soak/${name}`);
runTool(
  'vitest',
  'run',
  ...(files.length ? files : ['tests/soak', ...Object.values(ELSEWHERE).flat()]),
  '--testTimeout=3600000',
  '--maxWorkers=4',
);
