import type { UI } from '../screens/shell/ui';

interface Switch {
  readonly name: string;
  /** With Ctrl and Shift, this key does the same at any time. */
  readonly key?: string;
  readonly wait: number; // ms between loading and running its code
  /** Values that it takes beside "1", such as the name of one scene. */
  readonly takes?: RegExp;
  load(value: string): Promise<(ui: UI) => unknown>;
}

/** Developer switches in the page address, such as "?hvtest=1". Their code is loaded only when needed. */
const SWITCHES: readonly Switch[] = [
  { name: 'snaptest', wait: 500, load: async () => (await import('./snap-test')).snapTestOnLoad },
  { name: 'saytest', wait: 600, load: async () => (await import('./spoken-texts')).sayTestOnLoad },
  {
    name: 'libdemo',
    key: 'l',
    wait: 0,
    load: async () => (await import('../zaza3r/library/showroom')).openLibShowroom,
  },
  {
    name: 'hvtest',
    wait: 700,
    async load() {
      const { runHvTest } = await import('../plant/hv/hv-selftest');
      return ui => runHvTest(ui.sim, ui);
    },
  },
  {
    name: 's3daudit',
    wait: 400,
    takes: /^[a-z]/,
    async load(value) {
      const { runAudit } = await import('../scenes/audit');
      return ui => {
        Object.assign(window, { __s3dAudit: (scene?: string) => runAudit(ui, scene) });
        return runAudit(ui, value === '1' ? undefined : value);
      };
    },
  },
];

function run({ name, wait, load }: Switch, ui: UI, value = '1'): void {
  load(value).then(
    unit => setTimeout(unit, wait, ui),
    error => console.warn(`[${name}]`, error),
  );
}

export function runDeveloperSwitches(ui: UI): void {
  const asked = new URLSearchParams(location.search);
  for (const one of SWITCHES) {
    const value = asked.get(one.name) ?? '';
    if (value === '1' || one.takes?.test(value)) run(one, ui, value);
  }
  addEventListener('keydown', event => {
    if (!event.ctrlKey || !event.shiftKey) return;
    const pressed = SWITCHES.find(({ key }) => key === event.key.toLowerCase());
    if (!pressed) return;
    event.preventDefault();
    run(pressed, ui);
  });
}
