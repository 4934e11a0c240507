/** What the confirm buttons of the room say: always the act that the press will do, in the state of that moment. */
import type { Simulation } from '../../core/simulation';
import { tieClosed } from '../../panels/eg-board-panel';
import type { Consequence } from '../../zaza3r/confirm';

type Confirm = (ship: Simulation) => Partial<Consequence>;

/** The same for the breaker and for the panel that bears it. */
const breaker = (name: string, closed: boolean, mind?: Consequence['mind']): Partial<Consequence> => {
  const verb = closed ? 'OPEN' : 'CLOSE';
  return { en: `${verb} ${name}`, my: `${name} ကို ${verb} လုပ်ရန်`, whole: true, mind };
};

export const CONFIRM = {
  engine: ({ plant: { eg } }) => {
    const now = { en: eg.state, my: eg.state };
    if (eg.state === 'RUNNING' || eg.state === 'STARTING') {
      const mind = {
        en: 'It runs on for as long as the emergency board needs it.',
        my: 'emergency switchboard က လိုနေသေးရင် ဆက်လည်နေပါမယ်။',
      };
      return { en: 'STOP', my: 'စက်ရပ်ရန်', now, mind };
    }
    const mind = {
      en: 'It starts from standby only.',
      my: 'STANDBY မှာ ရှိမှပဲ စက်နှိုးလို့ ရပါတယ်။',
    };
    return { en: 'START', my: 'စက်နှိုးရန်', now, mind: eg.state === 'STANDBY' ? undefined : mind };
  },
  acb1: ship => {
    const closed = ship.plant.eg.breaker;
    const mind = { en: 'The bus tie ACB2 opens first.', my: 'bus tie ACB2 က အရင် OPEN ဖြစ်ပါမယ်။' };
    return breaker('ACB1', closed, !closed && tieClosed(ship) ? mind : undefined);
  },
  acb2: ship => {
    const closed = tieClosed(ship);
    const mind = { en: 'ACB1 opens first.', my: 'ACB1 က အရင် OPEN ဖြစ်ပါမယ်။' };
    return breaker('ACB2', closed, !closed && ship.plant.eg.breaker ? mind : undefined);
  },
  airCompressor: ({ plant }) =>
    plant.esb.airComp
      ? { en: "STOP EM'CY AIR COMPRESSOR", my: "em'cy air compressor ကို ရပ်ရန်", whole: true }
      : { en: "START EM'CY AIR COMPRESSOR", my: "em'cy air compressor ကို START လုပ်ရန်", whole: true },
  refill: () => ({ en: 'REFILL', my: 'ဆီဖြည့်ရန်' }),
  pump: () => ({ en: 'PUMP 20 STROKES', my: 'အချက် 20 pump လုပ်ရန်', whole: true }),
} satisfies Record<string, Confirm>;
