/** Texts of the room's confirm buttons: always what the press would do in the present state. */
import type { Simulation } from '../../core/simulation';
import * as board from '../../panels/eg-board-panel';
import * as eg from '../../panels/eg-panel';
import type { Consequence } from '../../zaza3r/confirm';
import type { LivePart } from '../../zaza3r/live/live-spec';

type Confirm = (ship: Simulation) => Partial<Consequence>;
type Worked = Pick<LivePart, 'press' | 'confirm' | 'idle' | 'refusal' | 'costs'>;

const breaker = (name: string, closed: boolean, sideEffect?: Consequence['sideEffect']): Partial<Consequence> => {
  const verb = closed ? 'OPEN' : 'CLOSE';
  return { en: `${verb} ${name}`, my: `${name} ကို ${verb} လုပ်ရန်`, whole: true, sideEffect };
};

const VERBS = {
  start: { en: 'START', my: 'စက်နှိုးရန်' },
  stop: { en: 'STOP', my: 'စက်ရပ်ရန်' },
  reset: { en: 'RESET', my: 'RESET လုပ်ရန်' },
} as const;
const RUNS_ON = {
  en: 'It runs on for as long as the emergency board needs it.',
  my: 'emergency switchboard က လိုနေသေးရင် ဆက်လည်နေပါမယ်။',
};

const CONFIRM = {
  engine(ship) {
    const order = eg.engineOrder(ship);
    const { state } = ship.plant.eg;
    return { ...VERBS[order], now: { en: state, my: state }, sideEffect: order === 'stop' ? RUNS_ON : undefined };
  },
  acb1(ship) {
    const closed = ship.plant.eg.breaker;
    const sideEffect = { en: 'The bus tie ACB2 opens first.', my: 'bus tie ACB2 က အရင် OPEN ဖြစ်ပါမယ်။' };
    return breaker('ACB1', closed, !closed && board.tieClosed(ship) ? sideEffect : undefined);
  },
  acb2(ship) {
    const closed = board.tieClosed(ship);
    const sideEffect = { en: 'ACB1 opens first.', my: 'ACB1 က အရင် OPEN ဖြစ်ပါမယ်။' };
    return breaker('ACB2', closed, !closed && ship.plant.eg.breaker ? sideEffect : undefined);
  },
  airCompressor: ({ plant }) =>
    plant.esb.airComp
      ? { en: "STOP EM'CY AIR COMPRESSOR", my: "em'cy air compressor ကို ရပ်ရန်", whole: true }
      : { en: "START EM'CY AIR COMPRESSOR", my: "em'cy air compressor ကို START လုပ်ရန်", whole: true },
  refill: () => ({ en: 'REFILL', my: 'ဆီဖြည့်ရန်' }),
  pumpAccumulator: () => ({ en: 'PUMP 20 STROKES', my: 'အချက် 20 pump လုပ်ရန်', whole: true }),
} satisfies Record<string, Confirm>;

/** Orders of the panels, each with what is shown before it. */
export const OPERATIONS = {
  engine: {
    press: eg.orders.engine,
    confirm: CONFIRM.engine,
    idle: eg.idle.engine,
    refusal: eg.refusals.engine,
    costs: eg.costs.engine,
  },
  refill: { press: eg.orders.refill, confirm: CONFIRM.refill, idle: eg.idle.refill },
  pumpAccumulator: {
    press: eg.orders.pumpAccumulator,
    confirm: CONFIRM.pumpAccumulator,
    idle: eg.idle.pumpAccumulator,
  },
  acb1: { press: board.orders.acb1, confirm: CONFIRM.acb1, refusal: board.refusals.acb1, costs: board.costs.acb1 },
  acb2: { press: board.orders.acb2, confirm: CONFIRM.acb2, refusal: board.refusals.acb2, costs: board.costs.acb2 },
  airCompressor: {
    press: board.orders.airCompressor,
    confirm: CONFIRM.airCompressor,
    refusal: board.refusals.airCompressor,
  },
} satisfies Record<string, Worked>;
