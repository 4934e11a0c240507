import type { UI } from '../screens/shell/ui';

interface Switch {
  readonly name: string;
  readonly wait: number; // ms after its unit has loaded
  load(): Promise<(ui: UI) => unknown>;
}

/** Developer switches of the page address, such as "?hvtest=1". A unit is loaded only when its switch is on. */
const SWITCHES: readonly Switch[] = [
  { name: 'snaptest', wait: 500, load: async () => (await import('./snap-test')).snapTestOnLoad },
  {
    name: 'hvtest',
    wait: 700,
    async load() {
      const { runHvTest } = await import('../plant/hv/hvtest');
      return ui => runHvTest(ui.sim, ui);
    },
  },
];

export function runSwitches(ui: UI): void {
  const asked = new URLSearchParams(location.search);
  for (const { name, wait, load } of SWITCHES.filter(({ name }) => asked.get(name) === '1')) {
    load().then(
      run => setTimeout(run, wait, ui),
      error => console.warn(`[${name}]`, error),
    );
  }
}
