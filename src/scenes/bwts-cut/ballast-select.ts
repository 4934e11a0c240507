/** Changes the model so that the selected part is seen at work. */
import type { Study } from '../../zaza3r/study/study';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import { type BallastState, TREATING_STATE, withDirt } from './ballast-state';

const ROOF: Readonly<Record<string, number>> = { candles: 1, lamps: 2 };
const FILTER = ['filter', 'candles', 'tubeplate', 'dpf'];
const RINSE = ['arm', 'flushline'];
const SCALED = 0.3;
const DIRTY = { works: 0.3, rinses: 0.41 } as const;

/** The smallest change to the state of a sequence that shows this part at work. */
function stateShowing(part: string, { fFlow, fDirt, lampOn, fouling }: BallastState): Partial<BallastState> {
  if (FILTER.includes(part))
    return fFlow < 0.05 ? { ...TREATING_STATE, ...withDirt(Math.max(fDirt, DIRTY.works)) } : { sector: 1 };
  if (RINSE.includes(part)) return { ...TREATING_STATE, ...withDirt(Math.max(fDirt, DIRTY.rinses)), flushOn: 1 };
  if (part === 'cipmod')
    return {
      fFlow: 0,
      rFlow: 0,
      v3: 0,
      v32: 0,
      v9: 0,
      v19: 0,
      v20: 0,
      lampOn: 0,
      glow: 0,
      rLevel: 1,
      cip: 1,
      acid: 1,
    };
  const lit = lampOn < 0.05 ? TREATING_STATE : {};
  return part === 'sleeves' && fouling < 0.1 ? { ...lit, fouling: SCALED } : lit;
}

/** Lifts the roof above the part. The process is changed only if the model is not mirroring the ship. */
export function showPart({ state, live }: Study<BallastState, StudyMachine<BallastState>>, part: string | null) {
  if (part && !live) Object.assign(state, stateShowing(part, state));
  state.xray = (part && ROOF[part]) || 0;
}
