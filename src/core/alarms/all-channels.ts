import { ACCOM_CHANNELS } from '../../plant/accom/accom-tables';
import { BILGE_CHANNELS } from '../../plant/bilge/bilge-tables';
import { BLR_CHANNELS } from '../../plant/boiler/boiler-tables';
import { BWT_CHANNELS } from '../../plant/bwt/bwt-tables';
import { CO2_CHANNELS } from '../../plant/co2/co2-tables';
import { COM_CHANNELS } from '../../plant/comms/comms-tables';
import { COOL_CHANNELS } from '../../plant/cool/cool-tables';
import { DECK_CHANNELS } from '../../plant/deck/deck-tables';
import { ELX_CHANNELS } from '../../plant/elec2/elec2-tables';
import { FIRE_CHANNELS } from '../../plant/fire/fire-tables';
import { FWG_CHANNELS } from '../../plant/fwg/fwg-tables';
import { GAUGE_CHANNELS } from '../../plant/gauge/gauge-tables';
import { GSP_CHANNELS } from '../../plant/gsp/gsp-tables';
import { HV_CHANNELS } from '../../plant/hv/hv-tables';
import { INC_CHANNELS } from '../../plant/inc/inc-tables';
import type { Channel } from '../../plant/kit/tables';
import { NAV_CHANNELS } from '../../plant/nav/nav-tables';
import { EG_CHANNELS } from '../../plant/power/emergency-generator-tables';
import { POWER_CHANNELS } from '../../plant/power/power-channels';
import { PROV_CHANNELS } from '../../plant/prov/prov-tables';
import { SCR_CHANNELS } from '../../plant/scrubber/scrubber-tables';
import { STG_CHANNELS } from '../../plant/steer/steer-tables';
import { STP_CHANNELS } from '../../plant/stp/stp-tables';
import { THR_CHANNELS } from '../../plant/thruster/thruster-tables';
import { CHANNELS } from './engine-channels';

/** Every monitored point of the ship, in the order in which the alarm screens number them. */
export const ALL_CHANNELS: readonly Channel[] = [
  ...CHANNELS,
  ...POWER_CHANNELS,
  ...EG_CHANNELS,
  ...BLR_CHANNELS,
  ...SCR_CHANNELS,
  ...BWT_CHANNELS,
  ...HV_CHANNELS,
  ...STG_CHANNELS,
  ...NAV_CHANNELS,
  ...FIRE_CHANNELS,
  ...COM_CHANNELS,
  ...ELX_CHANNELS,
  ...CO2_CHANNELS,
  ...FWG_CHANNELS,
  ...INC_CHANNELS,
  ...STP_CHANNELS,
  ...THR_CHANNELS,
  ...BILGE_CHANNELS,
  ...DECK_CHANNELS,
  ...GAUGE_CHANNELS,
  ...ACCOM_CHANNELS,
  ...PROV_CHANNELS,
  ...COOL_CHANNELS,
  ...GSP_CHANNELS,
];
