/** What is worked at a cubicle. Each order is the board's own, and asks first; where something bars it, the question says what. */
import type { Simulation } from '../../core/simulation';
import { crankBarred, earthingBarred } from '../../panels/hv-face';
import { idle, locks } from '../../panels/hv-locks';
import { cubicleLines, orders } from '../../panels/hv-panel';
import { HV_PANEL, type PanelId } from '../../plant/hv/hv-tables';
import type { Consequence } from '../confirm';
import type { CardRow, Control } from '../live/live-spec';
import { earthing, OPEN_CB, RACK, TRIPS_AT_ONCE, type Words } from './hv-texts';

type Order = 'open' | 'rackOut' | 'rackIn' | 'earthingSwitch' | 'keyEarthTruck';
type Why = (ship: Simulation, pid: PanelId) => string | null;
const RESTS: Partial<Record<Order, Why>> = {
  ...idle,
  open: ({ hv }, pid) => (hv.panels[pid].cbClosed ? null : 'The breaker is open'), // O by hand recalls no order of the relay
};

/** The button and its question. A barred order can be tried all the same: the board refuses it and logs why. */
export function asks(ship: Simulation, pid: PanelId, order: Order, button: Words, mind?: Words): Consequence {
  const rests = RESTS[order]?.(ship, pid);
  const why = rests ?? locks[order](ship, pid);
  if (!why) return { ...button, whole: true, mind };
  return {
    en: `${button.en} — ${rests ? 'NOTHING TO DO' : 'BARRED'}`,
    my: button.my,
    whole: true,
    mind: { en: `${why}.`, my: 'အပေါ်မှာ ပြထားတဲ့ အကြောင်းကြောင့် အခု လုပ်လို့ မရပါဘူး။' },
  };
}

type Worked = Omit<Control, 'at' | 'r' | 'head'>;

/** On the card, in the few words that the cubicle itself has for it; the question tells the whole reason. */
const hindrance = (label: string, barred: (ship: Simulation) => string): CardRow => ({
  label,
  get: ship => barred(ship) || 'free',
  alarm: barred,
});

export function openBreaker(pid: PanelId): Worked {
  const { no } = HV_PANEL[pid];
  const button = { en: `PUSH O — TRIP CB ${no} OPEN NOW`, my: `CB ${no} ကို trip လုပ်ရန်` };
  return {
    tag: `OPEN CB ${no} (PUSH O)`,
    ...OPEN_CB,
    press: ({ hv }) => hv.tripCBLocal(pid),
    confirm: ship => asks(ship, pid, 'open', button, TRIPS_AT_ONCE),
    rows: [{ label: 'breaker', get: ship => cubicleLines(ship, pid).breaker }],
  };
}

export function rack(pid: PanelId): Worked {
  const { no } = HV_PANEL[pid];
  const way = ({ hv }: Simulation) => (hv.panels[pid].truck === 'service' ? 'rackOut' : 'rackIn');
  return {
    tag: `RACK ${no}`,
    ...RACK,
    press: ship => orders[way(ship)](ship, pid),
    confirm(ship) {
      const out = way(ship) === 'rackOut';
      const button = out
        ? { en: `RACK OUT ${no}`, my: `truck ${no} ကို ထုတ်ရန်` }
        : { en: `RACK IN ${no}`, my: `truck ${no} ကို သွင်းရန်` };
      return asks(ship, pid, way(ship), button);
    },
    rows: [hindrance('crank', ({ hv }) => crankBarred(hv, pid))],
  };
}

export function earth(pid: PanelId): Worked {
  const { no } = HV_PANEL[pid];
  return {
    tag: `EARTH SW ${no}`,
    ...earthing(no),
    press: ship => orders.earthingSwitch(ship, pid),
    confirm(ship) {
      const button = ship.hv.panels[pid].es
        ? { en: `OPEN EARTH SW ${no}`, my: `earth switch ${no} ကို OPEN လုပ်ရန်` }
        : { en: `CLOSE EARTH SW ${no}`, my: `earth switch ${no} ကို CLOSE လုပ်ရန်` };
      return asks(ship, pid, 'earthingSwitch', button);
    },
    rows: [
      hindrance('earthing switch', ({ hv }) => earthingBarred(hv, pid)),
      { label: 'key', get: ship => cubicleLines(ship, pid).key },
    ],
  };
}
