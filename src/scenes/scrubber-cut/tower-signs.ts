/** Labels that are shown while their part is named. */
import { atBearing, type Vec3 } from '../../zaza3r/library/shapes';
import { OFFTAKE, VALVES } from './tower.parts';
import { LEVEL_SWITCH_LIMITS, LEVEL_SWITCHES_AT } from './tower-outside.parts';
import { QUENCH, sumpHeight, TOWER } from './tower-shape';

const pointAboveValve = ({ bearing, r, y }: (typeof VALVES)[keyof typeof VALVES]): Vec3 =>
  atBearing(bearing, r + 0.15, y + 0.75);
const SAYS = { 60: 'LS-03  60 %', 80: 'LS-01  80 %', 90: 'LS-02  90 % HW' } as const;

export const TOWER_SIGNS: readonly (readonly [text: string, at: Vec3, part: string])[] = [
  ...LEVEL_SWITCH_LIMITS.map(
    ([percent]) =>
      [
        SAYS[percent],
        atBearing(LEVEL_SWITCHES_AT.bearing, LEVEL_SWITCHES_AT.r + 0.6, sumpHeight(percent) - 0.1),
        'sump',
      ] as const,
  ),
  ['→ 15N06/2 → OVERBOARD  pH ≥ 2.7', [-3.4, OFFTAKE.y + 0.45, OFFTAKE.z + 0.2], 'sump'],
  ['← 5 × BYPASS DAMPERS · 118.3 kg/s', [QUENCH.from + 0.6, QUENCH.duct - 0.95, 0.2], 'quench'],
  ['TT-01  180–380 °C  (AH 400)', [QUENCH.x - 0.7, QUENCH.duct + 1.35, 0], 'quench'],
  ['TT-02  ~60 °C', [QUENCH.x - 1.5, 3.35, 0], 'quench'],
  ['SO₂ + seawater alkalinity → sulphate, washed overboard', [-3.6, 0.95, 0.3], 'bed1'],
  ['SV-01  LOWER LEVEL  ≈28 %', pointAboveValve(VALVES.sv01), 'spray1'],
  ['← SEA WATER  2.5–3.0 barg · 2475 m³/h', [3.6, -0.45, -0.7], 'spray2'],
  ['SV-08  STEAM  ↑ 45 s', pointAboveValve(VALVES.sv08), 'sv08'],
  ['SV-07  SEA WATER  ↓', pointAboveValve(VALVES.sv07), 'sv07'],
  ['→ FUNNEL / CEMS 15N07/1', [2.2, TOWER.neck.high - 0.35, 0], 'outlet'],
];
