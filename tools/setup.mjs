// What a fresh clone lacks: packages as the lock file names them, the built application, and a browser.
// Everything here is started by Node itself, never through a shell, so that it is the same on every system.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { installedBrowser } from './browsers.mjs';

process.chdir(join(import.meta.dirname, '..'));

const exitUnless = ({ status, error }) => {
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
};

export const node = (...args) => exitUnless(spawnSync(process.execPath, args, { stdio: 'inherit' }));

const HOME = { tsc: 'typescript', biome: '@biomejs/biome' };

/** Runs a tool from the packages: run('vite', 'build'). */
export function run(tool, ...args) {
  const folder = join('node_modules', HOME[tool] ?? tool);
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  node(join(folder, typeof bin === 'string' ? bin : bin[tool]), ...args);
}

/** Installs what the lock file names, unless it is there, whoever installed it. */
export function packages() {
  if (arePackagesThere()) return;
  const besideNode = dirname(process.execPath);
  const npm = [
    process.env.npm_execpath ?? '',
    join(besideNode, 'node_modules/npm/bin/npm-cli.js'),
    join(besideNode, '../lib/node_modules/npm/bin/npm-cli.js'),
    '/usr/share/nodejs/npm/bin/npm-cli.js',
  ].find(path => path.endsWith('npm-cli.js') && existsSync(path));
  if (!npm) {
    console.error('Packages are missing, and npm was not found beside Node: run "npm ci" once.');
    process.exit(1);
  }
  console.log('Installing packages. This needs a network, once.');
  const limits = ['--fetch-timeout=30000', '--fetch-retries=1'];
  const { status } = spawnSync(
    process.execPath,
    [npm, 'ci', '--no-audit', '--no-fund', '--loglevel=error', ...limits],
    {
      stdio: 'inherit',
    },
  );
  if (status === 0) return;
  console.error('The packages could not be installed: is there a network?');
  process.exit(1);
}

function arePackagesThere() {
  const read = file => JSON.parse(readFileSync(file, 'utf8')).packages;
  try {
    const there = read('node_modules/.package-lock.json'); // npm's own list of what it has put there
    return Object.entries(read('package-lock.json')).every(
      ([path, { version, optional }]) => !path || there[path]?.version === version || (optional && !there[path]),
    );
  } catch {
    return false;
  }
}

const SOURCES = ['src', 'public', 'index.html', 'package.json', 'package-lock.json', 'vite.config.ts'];
const APP = 'dist/app';
const OUTDATED = 7 * 24 * 3600_000; // ms; by then no window is open that began with the old files

/**
 * The application as it is started: the window's own files, and the page beside them. Built only when its sources have
 * changed, and beside the old one: an open window goes on fetching her files, whose names change with their content.
 */
export function build() {
  const print = fingerprint();
  const stamp = join(APP, 'built-from');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === print) return;
  const fresh = `dist/fresh-${process.pid}`;
  run('vite', 'build', '--ssr', 'src/main/main.ts', '--outDir', fresh, '--logLevel', 'warn');
  run('vite', 'build', '--outDir', join(fresh, 'assets/www'), '--logLevel', 'warn');
  writeFileSync(join(fresh, 'built-from'), print);
  const files = filesIn(fresh);
  const last = file => ['built-from', 'main.js', join('assets/www/index.html')].indexOf(file); // they name all others
  for (const file of files.sort((a, b) => last(a) - last(b))) {
    mkdirSync(dirname(join(APP, file)), { recursive: true });
    renameSync(join(fresh, file), join(APP, file));
  }
  rmSync(fresh, { recursive: true });
  for (const file of filesIn(APP)) {
    const old = Date.now() - statSync(join(APP, file)).mtimeMs > OUTDATED;
    if (old && !files.includes(file)) rmSync(join(APP, file));
  }
}

const filesIn = folder =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name).slice(join(folder).length + 1));

function fingerprint() {
  const hash = createHash('sha256');
  const files = SOURCES.flatMap(path =>
    statSync(path).isFile() ? [path] : filesIn(path).map(file => join(path, file)),
  );
  for (const file of files.sort()) hash.update(`\0${file}\0`).update(readFileSync(file));
  return hash.digest('hex');
}

/** The browser for the page tests; a build machine installs it. */
export function chromium() {
  const present = installedBrowser();
  if (present) return present;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-yqq', 'chromium'], { stdio: 'inherit' });
    return installedBrowser();
  }
  console.error('The page tests need Chromium, Chrome or Edge: install one, or name it in CHROMIUM.');
  process.exit(1);
}
