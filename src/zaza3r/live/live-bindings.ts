/** What the rows of a room say about its parts, as readings to watch. */
import type { Binder, Binding } from '../binder';
import { setGauge } from '../library/gauge-reading';
import type { Machine } from '../library/machine';
import { setMachineState } from '../library/machine-state';
import { setTankFill } from '../library/tank-fill';
import { setValveOpen } from '../library/valve-motion';
import type { LiveRoom, Standing } from './live-room';
import type { Dial, Of } from './live-spec';

const STEPS = 200; // of a needle over its scale
const ALARM = 10_000; // beyond any needle
const attempt = <T>(ask: () => T, otherwise: T): T => {
  try {
    return ask();
  } catch {
    return otherwise;
  }
};

export function bindRoom(binder: Binder, room: LiveRoom): void {
  for (const standing of room.parts) for (const binding of bindingsOf(standing, room)) binder.add(binding);
  const { spec, pipes, faces } = room;
  const flow = spec.pipes?.flow;
  if (flow && pipes) {
    binder.add({
      get: () => JSON.stringify(flow(room.ship)),
      apply: map => {
        for (const [id, level] of Object.entries(JSON.parse(map) as Record<string, number>)) pipes.setFlow(id, level);
      },
    });
  }
  if (faces) binder.add({ get: () => faces.sign(room.ship), apply: () => faces.show(room.ship) });
}

function bindingsOf({ part, machine }: Standing, room: LiveRoom): Binding[] {
  if (!machine) return [];
  const { state, valve, fill, liquid, needles, dial } = part;
  const list: (Binding | undefined)[] = [
    state && watch(room, state, value => setMachineState(machine, value)),
    fill &&
      watch(
        room,
        ship => Math.round(fill(ship)),
        value => setTankFill(machine, value, liquid),
      ),
    valve &&
      watch(room, valve.open, open => setValveOpen(machine, open, valve.danger === 'open' ? 'open' : !!valve.danger)),
    dial && dialBinding(room, machine, dial),
    ...Object.entries(needles ?? {}).map(([name, share]) =>
      watch(
        room,
        ship => Math.round(STEPS * share(ship)),
        value => setGauge(machine, value / STEPS, false, name),
      ),
    ),
  ];
  return list.filter(binding => binding !== undefined);
}

const watch = <V>(room: LiveRoom, get: Of<V>, apply: (value: V) => void): Binding => ({
  get: () => get(room.ship),
  apply: value => apply(value as V),
});

function dialBinding(room: LiveRoom, machine: Machine, { get, alarm, min = 0, max }: Dial): Binding {
  const share: Of<number> = ship => (attempt(() => get(ship), 0) - min) / (max - min);
  const inAlarm: Of<boolean> = ship => attempt(() => !!alarm?.(ship), false);
  return watch(
    room,
    ship => Math.round(STEPS * share(ship)) + (inAlarm(ship) ? ALARM : 0),
    () => setGauge(machine, share(room.ship), inAlarm(room.ship)),
  );
}
