import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { build, version } from 'vite';
import { defineConfig, type Plugin } from 'vitest/config';

/** What tests load as Node's own modules. Not the window: its tests put a stand-in in the place of its host. */
const NATIVE = ['base', 'core', 'plant', 'panels', 'lessons', 'sound', 'zaza3r', 'scenes', 'screens', 'tutor'];
const SHELVES = 'node_modules/.cache/native-modules';
const KEPT = 24 * 3600_000; // ms that a build lies unused before it is thrown away

/**
 * Vitest turns every use of an import into a look-up, which makes a step of the ship almost twice as dear. So she is built
 * beforehand, file by file, and loaded as she is. A build lies under the fingerprint of its sources and is never written to
 * again: no run sees old code, and runs that start together do not disturb each other.
 */
function nativeModules(): Plugin {
  let built: string | undefined;
  return {
    name: 'native-modules',
    enforce: 'pre',
    async configResolved({ root, test }) {
      if (!test?.watch) built = await compile(root); // whoever edits while the tests watch wants each file anew
    },
    async resolveId(source, importer, options) {
      if (!built || !source.startsWith('.')) return null;
      const found = await this.resolve(source, importer, { ...options, skipSelf: true });
      const [, name] = /\/src\/(.+)\.ts$/.exec(found?.id ?? '') ?? [];
      const native = join(built, `${name}.js`);
      return name && existsSync(native) ? native : found;
    },
  };
}

/** The folder with a native build of the sources as they are now. */
async function compile(root: string): Promise<string> {
  const sources = resolve(root, 'src');
  const files = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.ts') && NATIVE.includes(file.split(/[\\/]/)[0]))
    .sort();
  const print = createHash('sha256')
    .update(version)
    .update(readFileSync(import.meta.filename));
  for (const file of files) print.update(`\0${file}\0`).update(readFileSync(join(sources, file)));
  const shelves = resolve(root, SHELVES);
  const shelf = join(shelves, print.digest('hex').slice(0, 16));
  if (!existsSync(shelf)) await buildInto(shelf, sources, files);
  utimesSync(shelf, new Date(), new Date());
  for (const name of readdirSync(shelves)) {
    const old = join(shelves, name);
    if (Date.now() - (statSync(old, { throwIfNoEntry: false })?.mtimeMs ?? 0) > KEPT)
      rmSync(old, { recursive: true, force: true });
  }
  return shelf;
}

async function buildInto(shelf: string, sources: string, files: readonly string[]): Promise<void> {
  const bench = `${shelf}-${process.pid}`;
  await build({
    configFile: false,
    logLevel: 'warn',
    build: {
      ssr: true,
      outDir: bench,
      minify: false,
      sourcemap: true,
      rolldownOptions: {
        input: files.map(file => join(sources, file)),
        preserveEntrySignatures: 'strict',
        output: { preserveModules: true, preserveModulesRoot: sources, entryFileNames: '[name].js' },
      },
    },
  });
  try {
    renameSync(bench, shelf);
  } catch {
    rmSync(bench, { recursive: true }); // another run was quicker
  }
}

export default defineConfig({
  plugins: [nativeModules()],
  test: {
    include: ['tests/**/*.test.ts'],
    exclude: process.env.DIARY ? [] : ['tests/lessons/diary.test.ts'], // a tool for writers, which asserts nothing
    setupFiles: ['tests/support/hand-back.ts'],
    maxWorkers: 1,
    isolate: false, // all files share the modules: a step is compiled once, and the run takes a third of the time
    testTimeout: 180_000, // some tests sail for hours, and the machine may be busy
  },
});
