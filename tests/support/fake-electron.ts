import { EventEmitter } from 'node:events';

/** Records what the program asks of this fake Electron. */
export const recorded = {
  outside: [] as string[],
  windows: [] as FakeWindow[],
  anotherRuns: false,
  serve: async (_request: Request): Promise<Response> => Response.error(),
};

class FakeWindow extends EventEmitter {
  static getAllWindows = () => recorded.windows;
  readonly did: string[] = [];
  zoom = 0;
  opens = (_link: { url: string }): unknown => undefined;
  readonly options: Record<string, any>;
  readonly webContents = Object.assign(new EventEmitter(), {
    setZoomFactor: (zoom: number) => void (this.zoom = zoom),
    reload: () => void this.did.push('reload'),
    setWindowOpenHandler: (opens: typeof this.opens) => void (this.opens = opens),
  });

  constructor(options: Record<string, any>) {
    super();
    this.options = options;
    recorded.windows.push(this);
  }
  isMinimized = () => true;
  restore = () => this.did.push('restore');
  focus = () => this.did.push('focus');
  maximize = () => this.did.push('maximize');
  show = () => this.did.push('show');
  loadURL = async (url: string) => this.did.push(url);
}
export const BrowserWindow = FakeWindow;

export const app = Object.assign(new EventEmitter(), {
  userAgentFallback: 'Agent',
  setPath: () => {},
  setAppUserModelId: () => {},
  commandLine: { appendSwitch: () => {} },
  requestSingleInstanceLock: () => !recorded.anotherRuns,
  whenReady: async () => {},
  isReady: () => true,
  quit: (): void => void app.emit('will-quit'),
});
export const Menu = { setApplicationMenu: () => {} };
export const protocol = {
  registerSchemesAsPrivileged: () => {},
  handle: (_scheme: string, serve: typeof recorded.serve) => void (recorded.serve = serve),
};
export const screen = { getPrimaryDisplay: () => ({ scaleFactor: 2, workAreaSize: { width: 1440 } }) };
export const shell = { openExternal: async (url: string) => void recorded.outside.push(url) };

/** Resets the fake, because test files share this module. */
export function resetElectron(): void {
  app.removeAllListeners();
  app.userAgentFallback = 'Agent';
  Object.assign(recorded, { outside: [], windows: [], anotherRuns: false });
}
