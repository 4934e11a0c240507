// What a fresh clone lacks: packages as the lock file names them, and a browser for the page tests.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

export const run = (command, ...args) => {
  const { status } = spawnSync(command, args, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
};

/** The application as it is started: the window's own files, and the page beside them. */
export function build() {
  run('npx', 'vite', 'build', '--ssr', 'src/main/main.ts', '--outDir', 'dist/app', '--logLevel', 'warn');
  run('npx', 'vite', 'build', '--logLevel', 'warn');
}

export function packages() {
  const wanted = readFileSync('package-lock.json', 'utf8');
  const stamp = 'node_modules/.installed-lock.json';
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error');
  writeFileSync(stamp, wanted);
}

export function chromium() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'microsoft-edge'];
  const find = () => {
    for (const name of names) {
      const found = spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim();
      if (found) return found;
    }
  };
  const present = process.env.CHROMIUM ?? find();
  if (present) return present;
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-yqq', 'chromium'], { stdio: 'inherit' });
    return find();
  }
  console.error('The page tests need Chromium, Chrome or Edge: install one, or name it in CHROMIUM.');
  process.exit(1);
}
