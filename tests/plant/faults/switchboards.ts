import type { Recoveries } from '../../support/faults';
import { restart } from './generators';

const HV: Recoveries = {
  hvRevPower: { reset: restart(2), after: 60 },
  hvLossExc: { reset: restart(3), after: 60 },
  hvEarthFault: { reset: ({ hv }) => hv.reset86('p19'), after: 60 },
  hvSf6Low: { after: 120 },
  hvSpringFail: { reset: ({ hv }) => hv.chargeSpring('p12'), after: 30 },
  hvTrAcbTrip: {
    reset: ({ hv }) => {
      hv.resetLrTrip(1);
      hv.closeLR(1);
    },
    isWell: ({ hv }) => hv.lv.live,
    after: 60,
  },
  hvNegSeq: { reset: restart(4), after: 60 },
};

const ELX: Recoveries = {
  elDgLoPump: { after: 900 },
  elCoolerLeak: { after: 5 },
  elTrOvertemp: { after: 900 },
  elReeferTemp: { after: 900 },
  elRmmFuse: { after: 60 },
};

const GSP: Recoveries = {
  gspOcrTrip: { reset: ({ gsp }) => gsp.ackTrip('no1fosup'), after: 60 },
  gspSeqStuck: { reset: ({ gsp }) => gsp.resetGroupBreaker(), after: 10 },
  gspAirLeadFail: { reset: ({ gsp }) => [0, 1, 2, 3, 4, 5].forEach(i => gsp.ackAirTrip(i)), after: 600 },
  gspTankLevelStuck: { after: 2000, remainingAlarms: { 'LS-SETT-H': 'the ship burns the surplus in some hours' } },
};

export const SWITCHBOARDS: Recoveries = { ...HV, ...ELX, ...GSP };
