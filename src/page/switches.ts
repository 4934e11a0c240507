import type { UI } from '../screens/shell/ui';

interface Switch {
  readonly name: string;
  /** With Ctrl and Shift, this key does the same at any time. */
  readonly key?: string;
  readonly wait: number; // ms between loading and running its code
  load(): Promise<(ui: UI) => unknown>;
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
    async load() {
      const { runAudit } = await import('../scenes/audit');
      return ui => {
        Object.assign(window, { __s3dAudit: () => runAudit(ui) });
        return runAudit(ui);
      };
    },
  },
];

function run({ name, wait, load }: Switch, ui: UI): void {
  load().then(
    unit => setTimeout(unit, wait, ui),
    error => console.warn(`[${name}]`, error),
  );
}

export function runSwitches(ui: UI): void {
  const asked = new URLSearchParams(location.search);
  for (const one of SWITCHES) if (asked.get(one.name) === '1') run(one, ui);
  addEventListener('keydown', event => {
    if (!event.ctrlKey || !event.shiftKey) return;
    const pressed = SWITCHES.find(({ key }) => key === event.key.toLowerCase());
    if (!pressed) return;
    event.preventDefault();
    run(pressed, ui);
  });
}
