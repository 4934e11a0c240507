import { translated } from '../../base/language';
import type { Simulation } from '../../core/simulation';
import { orders, type PlateLine } from '../../panels/co2-panel';
import type { HoldLoading } from '../../plant/co2/co2-state';
import { attributeWriter, classSwitch, el, stateClassWriter, textWriter } from '../kit/dom';
import type { ScreenPart } from '../kit/panel';

/**
 * An instruction plate with a key on each line. It shows which steps are done, which one comes next, and what each of
 * them stops or releases. A step out of turn keeps its key, which tells what comes first. So the keyboard focus moves
 * from step to step, and does not skip to the cabinet of another room.
 */
export const releasePlate =
  (id: string, read: (sim: Simulation) => readonly PlateLine[]): ScreenPart =>
  (host, { sim: ship }) => {
    const frame = el('div', { id, class: 'co2-plate' });
    host.append(frame);
    const lines = read(ship).map(line => plateLine(frame, line, ship));
    return sim => {
      for (const [i, line] of read(sim).entries()) lines[i](line);
    };
  };

function plateLine(frame: Element, { id, note, press }: PlateLine, ship: Simulation): (line: PlateLine) => void {
  const label = el('b');
  const outcome = el('small');
  const row = el('div', {}, el('i', { class: 'lamp' }), el('span', {}, label, outcome));
  frame.append(row);
  const [done, next] = ['done', 'next'].map(name => classSwitch(row, name));
  const [write, tell] = [textWriter(label), textWriter(outcome)];
  const paint = stateClassWriter(outcome);
  const end = press && id ? stepKey(row, id, ship) : id ? loadingKeys(row, id, ship) : plateNote(row, note ?? '');
  return line => {
    done(line.done);
    next(line.next);
    write(line.label);
    tell(line.outcome ? translated(line.outcome.text) : '');
    paint(line.outcome?.tone ?? '');
    end(line);
  };
}

type End = (line: PlateLine) => void;

function stepKey(row: Element, id: string, ship: Simulation): End {
  const key = el('button', { id, class: 'btn' }, 'DO IT');
  key.addEventListener('click', () => orders.step(ship, id));
  row.append(key);
  const write = textWriter(key);
  const chosen = classSwitch(key, 'primary');
  const bar = barredWriter(key);
  return ({ done, refusal, next }) => {
    write(done ? 'DONE' : 'DO IT');
    chosen(next && !refusal);
    bar(refusal);
  };
}

/** Marks a key as barred and shows the reason as its title. Pressing the key gives the same reason. */
function barredWriter(key: Element): (why: string | null) => void {
  const barred = classSwitch(key, 'barred');
  const reason = attributeWriter(key, 'title');
  return why => {
    barred(why);
    reason(why ?? '');
  };
}

const LOADING: readonly HoldLoading[] = ['EMPTY', 'QUARTER', 'HALF', 'FULL'];

/** Keys for the four positions of the ball valve. None is marked before one has been set. */
function loadingKeys(row: Element, id: string, ship: Simulation): End {
  const keys = LOADING.map(cargo => {
    const key = el('button', { id: `${id}-${cargo}`, class: 'btn' }, cargo);
    key.addEventListener('click', () => orders.setLoading(ship, cargo));
    return { key, cargo, on: classSwitch(key, 'on'), bar: barredWriter(key) };
  });
  row.append(el('span', { class: 'btnrow' }, ...keys.map(({ key }) => key)));
  return ({ done, refusal }) => {
    for (const { cargo, on, bar } of keys) {
      on(done && ship.co2.hold.loading === cargo);
      bar(refusal);
    }
  };
}

function plateNote(row: Element, note: string): End {
  const node = el('em');
  row.append(node);
  const write = textWriter(node);
  return ({ done }) => write(done ? 'DONE' : note);
}
