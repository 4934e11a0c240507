// Finds the installed browsers on each system.
import { existsSync, realpathSync } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';

const { CHROMIUM, PATH = '', ProgramFiles, LOCALAPPDATA } = process.env;

const PLACES = {
  win32: () =>
    [ProgramFiles, process.env['ProgramFiles(x86)'], LOCALAPPDATA]
      .filter(Boolean)
      .flatMap(folder =>
        [
          'Google/Chrome/Application/chrome.exe',
          'Microsoft/Edge/Application/msedge.exe',
          'Chromium/Application/chrome.exe',
        ].map(program => join(folder, program)),
      ),
  darwin: () =>
    ['/Applications', join(homedir(), 'Applications')].flatMap(folder =>
      ['Google Chrome', 'Microsoft Edge', 'Chromium'].map(name => join(folder, `${name}.app/Contents/MacOS/${name}`)),
    ),
  linux: () => {
    const folders = [...PATH.split(delimiter), '/usr/bin', '/snap/bin'];
    const named = (...names) => folders.flatMap(folder => names.map(name => join(folder, name)));
    return [
      ...named('chromium', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'),
      ...named('chromium-browser'), // last, as Ubuntu's is a script that starts the snap, which cannot be seen from here
    ];
  },
};

/** The program behind a path, as a browser may have two names. All snaps link to one program, so their paths stay. */
const programOf = path => (path.includes('/snap/bin/') ? path : realpathSync(path));

/** Paths of the browsers that can open the window, the best first. If CHROMIUM names one, only that. */
export function installedBrowsers() {
  if (CHROMIUM) return [CHROMIUM];
  const found = (PLACES[process.platform] ?? PLACES.linux)().filter(path => existsSync(path));
  const programs = found.map(programOf);
  return found.filter((_, n) => programs.indexOf(programs[n]) === n);
}
