/** The 43 selectable parts of the steam plant, in the order of the parts drawer. */
import type { LivePart } from '../../zaza3r/live/live-spec';
import { STEAM_DIALS } from './steam-dials';
import { FIRED_PARTS } from './steam-fired';
import { RECOVERY_PARTS } from './steam-recovery';
import { COIL_ISOLATION, SERVICE_PARTS } from './steam-service';
import { WATER_PARTS } from './steam-water';

export const STEAM_PARTS: readonly LivePart[] = [
  ...FIRED_PARTS,
  ...RECOVERY_PARTS,
  ...SERVICE_PARTS,
  COIL_ISOLATION,
  ...WATER_PARTS,
  ...STEAM_DIALS,
];
