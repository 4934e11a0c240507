/** Nameplates in the bilge room, with the number, purpose and ratings of each machine. */
import { starterItem } from '../../plant/gsp/gsp-roster';
import type { Parts } from '../../zaza3r/library/parts';
import { nameplate, standingPlate } from '../../zaza3r/library/plates.parts';
import type { Vec3 } from '../../zaza3r/library/shapes';
import type { Scenery } from '../../zaza3r/live/live-spec';
import { EMERGENCY_NOTICE } from './bilge.parts';
import * as at from './bilge-layout';

const plate = (shape: Parts, [x, y, z]: Vec3, turned = 0): Scenery => ({ shape, at: [x, y, z], turn: [0, turned, 0] });
const plateBefore = ([x, , z]: Vec3, [dx, dz]: readonly [number, number], title: string, row: string, wide?: number) =>
  plate(standingPlate(title, row, wide), [x + dx, 0, z + dz]);

const SUCTIONS = ['B.W (P) SDNR  200A', 'B.W (S) SDNR  200A', 'B.W (AFT) SDNR  65A', 'B.W (FWD) SDNR  50A'];
/** Plates under the numbers of the suction valves, facing the same way. */
const suctions = SUCTIONS.map((text, i) => {
  const {
    at: [x, y, z],
    scale,
  } = at.suctionValve(i);
  return plate(nameplate(0.36, 0.05, text), [x + 0.2 * scale, y - 0.11 * scale - 0.065, z], 90);
});

const STARTERS = [starterItem('no1bfgs'), starterItem('no2bfgs')];
const { THREE_WAY } = at;
const [wayX, wayY, wayZ] = THREE_WAY.at;
const dial = wayY + 0.34 * THREE_WAY.scale; // height of the pointer of the three-way valve

// biome-ignore format: a table
export const BILGE_PLATES: readonly Scenery[] = [
  ...suctions,
  ...at.PUMPS.map((pump, i) => plateBefore(pump.at, [0.5, 0.38], `NO.${i + 1} BILGE, FIRE & G/S P.`, `90 / 420 m³/h · 90 / 30 mth · 132 kW · GSP ${STARTERS[i]}`, 0.9)),
  plateBefore(at.DIRECT_VALVE.at, [0.35, 0.5], 'BG007  DIRECT SUCTION 300A', 'HANDLE EXTENDED ABOVE FLOOR', 0.8),
  plateBefore(at.FEED_PUMP.at, [0.35, 0.5], 'BG032 E/R BILGE P. + BWS FEED P.', '5 m³/h × 4 / 2.5 bar · STRAINER BG030 · XA-S05/S13', 0.8),
  plateBefore(THREE_WAY.at, [0, 0.5], 'CV371 / F371  3-WAY', 'OVBD  ◄──►  RECIRC', 0.7),
  plate(nameplate(0.13, 0.045, 'OVBD'), [wayX + 0.2, dial, wayZ + 0.135]),
  plate(nameplate(0.13, 0.045, 'RECIRC'), [wayX, dial - 0.165, wayZ + 0.15]),
  plateBefore(at.OVERBOARD_VALVE.at, [0.5, 0.3], 'OVBD SHIP SIDE V/V', 'BG901–BG999 · JIS 16K', 0.7),
  plateBefore(at.SHORE_VALVE.at, [0, 0.45], 'INT. SHORE CONN.', 'BG009-65A / BG010-50A', 0.7),
  plateBefore(at.SEA_WATER_PUMP.at, [-0.75, -0.1], 'NO.1 MAIN COOLING S.W. PUMP', "EM'CY BILGE SUCTION SOURCE", 0.8),
  plate(EMERGENCY_NOTICE, [at.EMERGENCY_VALVE.at[0] + 0.85, 0, at.EMERGENCY_VALVE.at[2] + 0.35], 35),
];
