import { drill, type FaultDrill } from './drill';
import { startingAirAt } from './engine-systems';
import { putOnBusWithSecond } from './generators';

const HV: readonly FaultDrill[] = [
  drill('hvRevPower', 'HV-86', 20, { prepare: putOnBusWithSecond(2) }),
  drill('hvLossExc', 'HV-86', 20, { prepare: putOnBusWithSecond(3) }),
  drill('hvEarthFault', 'HV-86', 6),
  drill('hvSf6Low', 'HV-SF6', 25),
  drill('hvSpringFail', ({ hv }) => hv.panels.p12.chargeFail, 30, {
    prepare: putOnBusWithSecond(1),
    provoke: ({ hv, plant }, ship) => {
      plant.openBreaker(0);
      ship.run(1);
      hv.closeCB('p12');
    },
  }),
  drill('hvTrAcbTrip', 'HV-LRACB', 2),
  drill('hvNegSeq', 'HV-86', 20, { prepare: putOnBusWithSecond(4) }),
];

const ELX: readonly FaultDrill[] = [
  drill('elDgLoPump', 'ELX-BRG', 750, { prepare: putOnBusWithSecond(2) }),
  drill('elCoolerLeak', 'ELX-CLR', 2),
  drill('elTrOvertemp', 'ELX-TRT', 800),
  drill('elReeferTemp', 'ELX-RFT', 250),
  drill('elRmmFuse', 'ELX-RMM', 310),
];

const GSP: readonly FaultDrill[] = [
  drill('gspOcrTrip', 'GSP-NO1', 8),
  drill('gspSeqStuck', 'GSP-BRK', 3, { provoke: ({ gsp }) => gsp.startPump('no2melo') }),
  drill('gspAirLeadFail', 'GSP-AIR', 60, { prepare: startingAirAt(27.5) }),
  drill('gspTankLevelStuck', 'GSP-HFOTK', 2500, {
    prepare: ({ gsp, plant }) => {
      gsp.startTransfer('hfo');
      plant.tanks.hfoSettling = 84;
    },
  }),
];

export const SWITCHBOARD_DRILLS: readonly FaultDrill[] = [HV, ELX, GSP].flat();
