// Provides what a fresh clone lacks: the packages of the lock file, the built application, and a browser.
// Node starts every program directly, never through a shell, so that it works alike on every system.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  closeSync,
  existsSync,
  fsyncSync,
  lstatSync,
  mkdirSync,
  openSync,
  readdirSync,
  readFileSync,
  readlinkSync,
  renameSync,
  rmSync,
  statfsSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { installedBrowsers } from './browsers.mjs';
import { lockDescriptors, runExclusively, SetupError } from './start-lock.mjs';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
process.on('uncaughtException', error => {
  console.error(error instanceof SetupError ? error.message : error);
  process.exit(1);
});

const exitOnFailure = ({ status, error }) => {
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
};

export const runNode = (...args) =>
  exitOnFailure(spawnSync(process.execPath, args, { stdio: ['inherit', 'inherit', 'inherit', ...lockDescriptors()] }));

const PACKAGE_OF = { tsc: 'typescript', biome: '@biomejs/biome' };

function pathOfTool(tool) {
  const folder = join('node_modules', PACKAGE_OF[tool] ?? tool);
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return join(folder, typeof bin === 'string' ? bin : bin[tool]);
}
/** Runs a tool from the packages: runTool('vite', 'build'). */
export const runTool = (tool, ...args) => runNode(pathOfTool(tool), ...args);

/** Installs only what is needed to build and open Tarnwick. Tests and tools take two thirds of the download. */
export const SHIP_ONLY = '--omit=dev';

/** Installs the packages of the lock file, unless they are there. Never into a linked folder, which belongs to another copy. */
export const installPackages = omit =>
  runExclusively(
    () => arePackagesThere(omit),
    () => install(omit),
  );

function install(omit) {
  if (lstatSync('node_modules', { throwIfNoEntry: false })?.isSymbolicLink())
    throw new SetupError(
      `Packages are missing or outdated, and node_modules is a link to ${readlinkSync('node_modules')}: ` +
        'run "npm ci" in that copy, or remove the link',
    );
  const besideNode = dirname(process.execPath);
  const npm = [
    process.env.npm_execpath ?? '',
    join(besideNode, 'node_modules/npm/bin/npm-cli.js'),
    join(besideNode, '../lib/node_modules/npm/bin/npm-cli.js'),
    '/usr/share/nodejs/npm/bin/npm-cli.js',
  ].find(path => path.endsWith('npm-cli.js') && existsSync(path));
  if (!npm) throw new SetupError('Packages are missing, and npm was not found beside Node: run "npm ci" once');
  requireDiskSpace(omit === SHIP_ONLY ? 100 : 300);
  console.log('Installing packages. This needs a network, once.');
  const limits = ['--prefer-offline', '--fetch-timeout=30000', '--fetch-retries=1']; // does not ask for what npm has in its cache
  const { status, stdout } = spawnSync(
    process.execPath,
    [npm, 'ci', ...(omit ? [omit] : []), ...limits, '--no-audit', '--no-fund', '--loglevel=silent', '--json'],
    { stdio: ['inherit', 'pipe', 'inherit', ...lockDescriptors()], encoding: 'utf8' },
  );
  if (status !== 0) throw new SetupError(`The packages could not be installed: ${reasonOfFailure(stdout)}`);
}

/** Reason why npm has failed: the first line of its long summary. */
function reasonOfFailure(said) {
  try {
    return JSON.parse(said).error.summary.split('\n')[0];
  } catch {
    return 'npm did not say why';
  }
}

function arePackagesThere(omit) {
  const read = file => JSON.parse(readFileSync(file, 'utf8'));
  try {
    const there = read('node_modules/.package-lock.json').packages; // npm's list of what it has installed
    const isWanted = ({ dev, devOptional }) => omit !== SHIP_ONLY || !(dev || devOptional);
    return Object.entries(read('package-lock.json').packages).every(
      ([path, wanted]) =>
        !path ||
        !isWanted(wanted) ||
        (there[path]?.version === wanted.version && read(join(path, 'package.json'))) || // throws if a copy was cut short
        (wanted.optional && !there[path]),
    );
  } catch {
    return false;
  }
}

/** Checks the free space first: npm and the builder report a full disk in a page of text. */
function requireDiskSpace(megabytes) {
  const { blocks, bavail, bsize } = statfsSync('.');
  if (blocks && bavail * bsize < megabytes * 2 ** 20)
    throw new SetupError(`The ship must be prepared, and the disk has no room for that: it takes ${megabytes} MB`);
}

const SOURCES = ['src', 'public', 'index.html', 'package.json', 'package-lock.json', 'vite.config.ts'];
const APP = 'dist/app';
const STAMP = join(APP, 'built-from');
const OUTDATED = 7 * 24 * 3600_000; // ms after which no open window should need the old files

/**
 * Builds the application, main process and page, if its sources have changed. Old files stay for a while, as an open window
 * still loads them; their names change with their content.
 */
export function build() {
  const sources = SOURCES.flatMap(path =>
    statSync(path).isFile() ? [path] : filesIn(path).map(it => `${path}/${it}`),
  );
  sources.sort();
  return runExclusively(
    () => isUpToDate(sources),
    () => buildFrom(sources),
  );
}

/** Compares names, sizes and dates, which is quick. If they differ, as in a copy, it compares the content. */
function isUpToDate(sources) {
  const [stats, content] = isBuilt() ? readFileSync(STAMP, 'utf8').split('\n') : [];
  return stats === hashOfStats(sources) || content === hashOfContent(sources);
}

/** Whether all files of the last build are there in full size: a copy may have been cut short. */
export function isBuilt() {
  if (!existsSync(STAMP)) return false;
  const [, , ...files] = readFileSync(STAMP, 'utf8').split('\n');
  return files.length > 0 && files.every(row => isComplete(...row.split(/ (.*)/)));
}
const isComplete = (size, file) => statSync(join(APP, file), { throwIfNoEntry: false })?.size === Number(size);

/** Matches the error of a builder whose own files are missing, empty or cut short. Lines of a stack trace do not count. */
const DAMAGED_PACKAGES = /^(?!\s+at ).*(node_modules|native binding|SIGBUS|SIGSEGV)/im;

/** Matches the error if Windows refuses to load a file of the builder. */
const BLOCKED_BY_WINDOWS = /\\\\\?\\.+\.node$/m;

/** Builds main process and page into a folder. Returns the builder's error, or ''. */
function bundle(folder) {
  for (const options of [
    ['--ssr', 'src/main/main.ts', '--outDir', folder],
    ['--outDir', join(folder, 'assets/www')],
  ]) {
    const args = [pathOfTool('vite'), 'build', ...options, '--logLevel', 'warn', '--bypass-lock']; // we hold our own
    const stdio = ['inherit', 'inherit', 'pipe', ...lockDescriptors()];
    const { status, signal, stderr } = spawnSync(process.execPath, args, { stdio, encoding: 'utf8' });
    if (status !== 0) return stderr || `the builder ended with ${signal ?? `code ${status}`}`;
    process.stderr.write(stderr);
  }
  return '';
}

function buildFrom(sources) {
  if (/[#?]/.test(process.cwd()))
    throw new SetupError(`Tarnwick cannot be built in a folder with # or ? in its path: rename ${process.cwd()}`);
  if (!arePackagesThere(SHIP_ONLY)) install(SHIP_ONLY);
  requireDiskSpace(30);
  for (const left of readdirSync('dist').filter(name => name.startsWith('fresh-'))) {
    rmSync(join('dist', left), { recursive: true }); // left by a build that was killed
  }
  const stamp = `${hashOfStats(sources)}\n${hashOfContent(sources)}`;
  const fresh = `dist/fresh-${process.pid}`;
  const error = bundle(fresh);
  if (DAMAGED_PACKAGES.test(error)) {
    console.log('The packages are damaged, or come from another kind of computer.');
    install(existsSync('node_modules/vitest') ? undefined : SHIP_ONLY);
  }
  const errorAgain = error && bundle(fresh);
  if (BLOCKED_BY_WINDOWS.test(errorAgain))
    throw new SetupError(
      'Windows does not let the builder run here (Smart App Control, or a rule of the school). ' +
        'Start Tarnwick once on another computer, and copy this folder from there',
    );
  if (errorAgain) throw new SetupError(`Tarnwick could not be built:\n${errorAgain}`);
  const built = filesIn(fresh).map(file => `${statSync(join(fresh, file)).size} ${file}`);
  writeFileSync(join(fresh, 'built-from'), [stamp, ...built].join('\n'));
  const files = filesIn(fresh);
  for (const file of files) flush(join(fresh, file));
  const last = file => ['main.js', 'assets/www/index.html', 'built-from'].indexOf(file); // last, as they refer to all others
  for (const file of files.sort((a, b) => last(a) - last(b))) {
    mkdirSync(dirname(join(APP, file)), { recursive: true });
    move(join(fresh, file), join(APP, file));
  }
  rmSync(fresh, { recursive: true, maxRetries: 20 });
  for (const file of filesIn(APP)) {
    const old = Date.now() - statSync(join(APP, file)).mtimeMs > OUTDATED;
    if (old && !files.includes(file)) rmSync(join(APP, file));
  }
}

/** Writes a file through to the disk: else it may have its size but hold zeros after a power cut. */
function flush(path) {
  const file = openSync(path, 'r+'); // Windows does not flush a file opened for reading
  fsyncSync(file);
  closeSync(file);
}

/** Renames a file, with retries: on Windows a virus scanner or cloud drive may hold a new one for a moment. */
function move(from, to, tries = 100) {
  try {
    renameSync(from, to);
  } catch (error) {
    if (!tries || !['EBUSY', 'EPERM', 'EACCES'].includes(error.code)) throw error;
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 100); // ms
    move(from, to, tries - 1);
  }
}

/** Named alike on every system: what one has built, another opens from a copy of this folder. */
const filesIn = folder =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry =>
      join(entry.parentPath, entry.name)
        .slice(join(folder).length + 1)
        .replaceAll('\\', '/'),
    );

function hashOfStats(files) {
  const stats = files.map(file => {
    const { size, mtimeMs } = statSync(file);
    return `${file} ${size} ${mtimeMs}`;
  });
  return createHash('sha256').update(stats.join('\0')).digest('hex');
}

function hashOfContent(files) {
  const hash = createHash('sha256');
  for (const file of files) hash.update(`\0${file}\0`).update(readFileSync(file));
  return hash.digest('hex');
}

/** Path of the browser for the page tests. On a Debian build machine it is installed if missing. */
export function findChromium() {
  const [present] = installedBrowsers();
  if (present) return present;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-yqq', 'chromium'], { stdio: 'inherit' });
    return installedBrowsers()[0];
  }
  throw new SetupError('The page tests need Chromium, Chrome or Edge: install one, or name it in CHROMIUM');
}
