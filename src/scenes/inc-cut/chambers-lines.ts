/** Supply pipes of the burners: waste oil, gas oil, atomising air. The colour of a pipe shows what flows in it. */
import { PAL } from '../../zaza3r/library/materials';
import type { Vec3 } from '../../zaza3r/library/shapes';
import { via } from '../../zaza3r/pipe-paths';
import type { Studio } from '../../zaza3r/study/studio';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import { BURNER_PORTS } from '../inc/burner.parts';
import { BURNERS, type BurnerName } from '../inc/incinerator-shape';
import type { ChambersState } from './chambers-state';

const onBurner = (burner: BurnerName, port: keyof typeof BURNER_PORTS): Vec3 => {
  const { size, skin, y } = BURNERS[burner];
  const [px, py, pz] = BURNER_PORTS[port];
  return [skin + px * size, y + py * size, pz * size];
};
const WASTE = 0xb5612a;
const GAS_OIL = 0xe3b53c;
const STILL = 0x565a5e;

/** From the burners to where the ship's pipes continue. */
const ATOMISING = via(onBurner('oil', 'air'), { z: 0.3 }, { x: 3.25 });
const SLUDGE = via(onBurner('oil', 'oilBelow'), { y: 1.84 }, { x: 3.25 });
const TO_8M4 = via(onBurner('primary', 'oilBelow'), { y: 1.1 }, { x: 2.8 });
const TO_8M6 = via(onBurner('secondary', 'oilBelow'), { y: 3.47 }, { x: 2.5 });
export const LINE_ENDS = { air: ATOMISING[ATOMISING.length - 1], waste: SLUDGE[SLUDGE.length - 1] } as const;

export function buildSupplyLines(studio: Studio): StudyMachine<ChambersState> {
  studio.addPipe('ATOM AIR', 0.032, ATOMISING, 'atom', true);
  studio.addPipe('W.O', 0.042, SLUDGE, 'waste', true);
  studio.addPipe('D.O 8M6', 0.03, TO_8M6, '8M6', true);
  studio.addPipe('D.O 8M4', 0.03, TO_8M4, '8M4', true);
  return {
    pose({ atom, blower, flush, priFlame, secFlame, woFlame }) {
      const fills = (line: string, runs: boolean, colour: number): void =>
        studio.tints.paint(line, runs ? colour : STILL);
      fills('air', blower > 0.05, PAL.air);
      fills('atom', atom > 0.05, PAL.air);
      fills('waste', woFlame > 0.02 || flush > 0, flush ? GAS_OIL : WASTE);
      fills('8M4', priFlame > 0.02, GAS_OIL);
      fills('8M6', secFlame > 0.02, GAS_OIL);
      return false;
    },
  };
}
