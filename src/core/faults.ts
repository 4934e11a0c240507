import { ACCOM_FAULTS } from '../plant/accom/accom-tables';
import { BILGE_FAULTS } from '../plant/bilge/bilge-tables';
import { BLR_FAULTS } from '../plant/boiler/boiler-tables';
import { BWT_FAULTS } from '../plant/bwt/bwt-tables';
import { CO2_FAULTS } from '../plant/co2/co2-tables';
import { COM_FAULTS } from '../plant/comms/comms-tables';
import { COOL_FAULTS } from '../plant/cool/cool-tables';
import { DECK_FAULTS } from '../plant/deck/deck-tables';
import { ELX_FAULTS } from '../plant/elec2/elec2-tables';
import { FIRE_FAULTS } from '../plant/fire/fire-tables';
import { FWG_FAULTS } from '../plant/fwg/fwg-tables';
import { GAUGE_FAULTS } from '../plant/gauge/gauge-tables';
import { GSP_FAULTS } from '../plant/gsp/gsp-tables';
import { HV_FAULTS } from '../plant/hv/hv-tables';
import { INC_FAULTS } from '../plant/inc/inc-tables';
import type { FaultRow } from '../plant/kit/tables';
import { NAV_FAULTS } from '../plant/nav/nav-tables';
import { EG_FAULTS } from '../plant/power/emergency-generator-tables';
import { POWER_FAULTS } from '../plant/power/power-faults';
import { PROV_FAULTS } from '../plant/prov/prov-tables';
import { SCR_FAULTS } from '../plant/scrubber/scrubber-tables';
import { STG_FAULTS } from '../plant/steer/steer-tables';
import { STP_FAULTS } from '../plant/stp/stp-tables';
import { THR_FAULTS } from '../plant/thruster/thruster-tables';
import { FAULTS } from './engine/engine-tables';

/** Every fault that can be injected into the ship, in the order in which the instructor sees them. */
export const ALL_FAULTS: readonly FaultRow[] = [
  ...FAULTS,
  ...POWER_FAULTS,
  ...EG_FAULTS,
  ...BLR_FAULTS,
  ...SCR_FAULTS,
  ...BWT_FAULTS,
  ...HV_FAULTS,
  ...NAV_FAULTS,
  ...FIRE_FAULTS,
  ...COM_FAULTS,
  ...ELX_FAULTS,
  ...CO2_FAULTS,
  ...FWG_FAULTS,
  ...INC_FAULTS,
  ...STP_FAULTS,
  ...THR_FAULTS,
  ...BILGE_FAULTS,
  ...GAUGE_FAULTS,
  ...STG_FAULTS,
  ...DECK_FAULTS,
  ...ACCOM_FAULTS,
  ...PROV_FAULTS,
  ...COOL_FAULTS,
  ...GSP_FAULTS,
];

/** Whether a fault belongs to who watches these systems, or all. Those of single cylinders alarm on the exhaust channels. */
export const concerns = (systems: readonly string[] | undefined, { sys }: FaultRow): boolean =>
  !systems || systems.includes(sys) || (sys === 'CYL' && systems.includes('EXH'));
