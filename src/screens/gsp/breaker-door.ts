/**
 * Doors of the incomers, the bus tie and the feed to the emergency switchboard. These breakers are operated on the HV
 * SWBD screen; here they only show their state.
 */
import { ACB_FACES, ID, type IncomerGroup, OCRN_ROWS, type TieGroup } from '../../panels/gsp-face';
import { acbLights, acbState } from '../../panels/gsp-face-state';
import { acbBand } from '../../panels/gsp-station';
import { type Colour, door, type Front, flag, lamp, paintedText, plate } from '../kit/front';
import { meter } from '../kit/front-meters';
import { rotaryHandle } from '../kit/front-switches';
import { BOARD_HEIGHT } from './board-dimensions';

const BANDS = { live: 'green', open: 'dark', trip: 'red' } as const;
const LAMPS: readonly (readonly [colour: Colour, light: 'red' | 'green' | 'amber', name: string])[] = [
  ['red', 'red', 'CLOSED'],
  ['green', 'green', 'OPEN'],
  ['amber', 'amber', ''],
];

export function breakerDoors(f: Front, x: number, w: number, group: IncomerGroup | TieGroup, index = 0): void {
  const section = group.kind === 'tie' ? group.sections[index] : undefined;
  const { title, third, interlock, release } = ACB_FACES[section?.role ?? 'incomer'];
  const { name, volt, relay, lamps, lampY, lampR, lampCapY, handle, set, band, lower } = ID;
  const leaf = door(f, x, 0, w, ID.h, 'right');
  const { tag } = acbState(f.sim, group, index);
  leaf.svg.setAttribute('data-gspacb', tag);

  plate(leaf, name.x, name.y, name.w, name.h, [`${section?.sym ?? group.sym} · ${title || group.title} — ${tag}`]);
  const volts = { to: 600, unit: 'V', sweep: 120, value: () => acbState(f.sim, group, index).volts };
  meter(leaf, volt.x, volt.y, volt.w, volt.h, volts);
  plate(leaf, relay.x, relay.y, relay.w, 22, ['OCR-N TRIP'], 'black');
  OCRN_ROWS.forEach(([stage, setting], i) => {
    plate(leaf, relay.x, relay.y + 26 + 37 * i, relay.w, 33, [stage, setting]);
  });

  LAMPS.forEach(([colour, light, caption], i) => {
    paintedText(leaf, lamps[i], lampCapY + 3, caption || third);
    lamp(leaf, lamps[i], lampY, { colour, r: lampR - 6, lit: s => acbLights(acbState(s, group, index))[light] });
  });
  const closed = () => acbState(f.sim, group, index).closed;
  rotaryHandle(leaf, handle.cx, handle.cy, handle.r, { name: tag, closed });
  plate(leaf, set.x, set.y, set.w, set.h, [
    'LS AS-63G  3P  6300 AF',
    'AC440V  72.2 kA sym / 181 kA peak',
    interlock,
    release,
  ]);
  flag(leaf, band.x, band.y, band.w, band.h, {
    says: sim => {
      const { state, text } = acbBand(sim, group, index);
      return [text, BANDS[state as keyof typeof BANDS]];
    },
  });

  const below = door(f, x, lower.y, w, BOARD_HEIGHT - lower.y, 'right');
  plate(below, 60, 24, w - 120, 24, ['CABLE COMPARTMENT']);
  paintedText(below, w / 2, 84, 'BUS BAR (200×10t)×3 · Cu tin-coated');
  paintedText(below, w / 2, 98, 'FRONT & REAR MAINTENANCE ACCESS · IP21');
}
