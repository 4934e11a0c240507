import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { build, version } from 'vite';
import { defineConfig, type Plugin } from 'vitest/config';

/** Folders of `src` that tests load as modules of Node. `main` is not among them: its tests replace Electron by a fake. */
const NATIVE = ['base', 'core', 'plant', 'panels', 'lessons', 'sound', 'zaza3r', 'scenes', 'screens', 'tutor'];
const CACHE = 'dist/native-modules'; // not in `node_modules`, for the reason in vite.config.ts
const KEPT = 24 * 3600_000; // ms after its last use at which a build is deleted

/**
 * Vitest turns every use of an import into a property access, which makes a step of the ship take almost twice as long. So
 * the sources are built beforehand, file by file, and loaded from there. The folder of a build is named after the hash of its
 * sources and is never changed: no run sees old code, and simultaneous runs do not disturb each other.
 */
function nativeModules(): Plugin {
  let built: string | undefined;
  return {
    name: 'native-modules',
    enforce: 'pre',
    async configResolved({ root, test }) {
      if (!test?.watch) built = await compile(root); // in watch mode each changed file has to be loaded anew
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
  const hash = createHash('sha256')
    .update(version)
    .update(readFileSync(import.meta.filename));
  for (const file of files) hash.update(`\0${file}\0`).update(readFileSync(join(sources, file)));
  const cache = resolve(root, CACHE);
  const folder = join(cache, hash.digest('hex').slice(0, 16));
  if (!existsSync(folder)) await buildInto(folder, sources, files);
  utimesSync(folder, new Date(), new Date());
  for (const name of readdirSync(cache)) {
    const old = join(cache, name);
    if (Date.now() - (statSync(old, { throwIfNoEntry: false })?.mtimeMs ?? 0) > KEPT)
      rmSync(old, { recursive: true, force: true });
  }
  return folder;
}

async function buildInto(folder: string, sources: string, files: readonly string[]): Promise<void> {
  const unfinished = `${folder}-${process.pid}`;
  await build({
    configFile: false,
    logLevel: 'warn',
    build: {
      ssr: true,
      outDir: unfinished,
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
    renameSync(unfinished, folder);
  } catch {
    rmSync(unfinished, { recursive: true }); // another run was quicker
  }
}

export default defineConfig({
  plugins: [nativeModules()],
  test: {
    include: ['tests/**/*.test.ts'],
    exclude: process.env.DIARY ? [] : ['tests/lessons/diary.test.ts'], // prints readings for authors of lessons and asserts nothing
    setupFiles: ['tests/support/restore-globals.ts'],
    server: { deps: { external: [/\/native-modules\//] } }, // loaded by Node itself; outside `node_modules` it must be said
    maxWorkers: 1,
    isolate: false, // all files share the modules: a step is compiled once, and the run takes a third of the time
    testTimeout: 180_000, // some tests simulate hours, and the computer may be busy
  },
});
