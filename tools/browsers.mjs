// Where each system keeps its browsers.
import { existsSync } from 'node:fs';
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
  linux: () =>
    [...PATH.split(delimiter), '/usr/bin', '/snap/bin'].flatMap(folder =>
      ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'].map(name =>
        join(folder, name),
      ),
    ),
};

/** The path of a browser that can show the ship; CHROMIUM names another one. */
export const installedBrowser = () =>
  CHROMIUM ?? (PLACES[process.platform] ?? PLACES.linux)().find(path => existsSync(path));
