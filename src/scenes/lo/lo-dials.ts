/** All gauges on the pipes of the room. */
import type { Dial, LivePart } from '../../zaza3r/live/live-spec';
import { partFactory } from '../../zaza3r/live/shared-rows';
import { FILTERED_JOIN_AT, LINE_VALVES, MIXING_VALVE, STERN_VALVES } from './lo-layout';
import { LO_TEXTS, type LoTag } from './lo-texts';

const part = partFactory(LO_TEXTS);
const dial = (tag: LoTag, at: LivePart['at'], reads: Dial): LivePart => part(tag, 0.3, { at, dial: reads });
const [joinX, joinY] = FILTERED_JOIN_AT;
// biome-ignore format: a table
export const LO_DIALS: readonly LivePart[] = [
  dial('PT 8108', [joinX + 0.7, joinY + 0.75, 0.25], { units: 'bar', max: 4, setpoint: '≥ {lo} (LAL)', get: ({ lo }) => lo.pressure, channel: 'PT 8108', pipe: 'lo6' }),
  dial('PDS 8140', [LINE_VALVES.LM009.at[0] - 0.45, 1.75, -0.8], { units: 'bar', max: 1.2, setpoint: '≤ {hi} (J04)', get: ({ lo }) => lo.autoDp, channel: 'PDS 8140', pipe: 'lo-a1' }),
  dial('TE 8112', [MIXING_VALVE.at[0] + 1.5, 1.75, 0.25], { units: '°C', min: 20, max: 70, setpoint: '40–47', get: ({ lo }) => lo.inletTemp, channel: 'TE 8112', pipe: 'lo5b' }),
  dial('XA L06', [STERN_VALVES.LS101.at[0] + 0.55, 1.85, -0.95], { units: 'bar', max: 4, setpoint: '≥ {lo} while the shaft turns', get: ({ stern }) => stern.fwdSealPress, channel: 'PT 8366', pipe: 'st-fclr' }),
];
