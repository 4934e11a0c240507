import { states as gaugeStates } from '../../../panels/gauge-panel';
import { WINCHES } from '../../../plant/deck/deck-tables';
import { dev, drawn, machine, type RailList, type RailRow, reads } from './rail-row';

/** Deck machinery, tank gauging, and what stands against a fire. */

export const deckRail: RailList = ({ deck: { w, acc, psl, reel } }) => [
  ...w.map((winch, i): RailRow => {
    const { id, kind, loc } = WINCHES[i];
    return [
      `${id} ${kind === 'windlass' ? 'WINDLASS' : 'MOORING WINCH'} (${loc})`,
      machine(Math.abs(winch.speed) > 0.02 || winch.dir, winch.overload || winch.clutchSlip),
      reads(winch.current, 0, 'A'),
    ];
  }),
  [
    'ACCOM. LADDER',
    machine(acc.moving, acc.thermalTrip || acc.limitFault),
    reads(acc.current, 0, 'A'),
    dev('deck-acc-power'),
  ],
  ['PILOT/SHORE LADDER', machine(psl.moving, psl.thermalTrip), reads(psl.current, 0, 'A'), dev('deck-psl-power')],
  [
    'HOSE REEL CRANE',
    machine(reel.moving || reel.travelling, reel.thermalTrip || reel.mccbTripped),
    reads(reel.current, 0, 'A'),
    dev('deck-reel-power'),
  ],
];

export const gaugingRail: RailList = sim => {
  const { hydeckOil, hydeckSpongy, live, purgeAir, txFailId } = sim.gauge;
  const { purgeAir: air, transmitters } = gaugeStates(sim);
  const failed = txFailId ?? (transmitters === 'flt' ? 'BARRIER' : 'OK');
  return [
    // Worked by hand: ready as long as its strokes are firm. Its relief valve lifts at the end of every travel.
    ['HYDECK POWER PACK', machine(!hydeckSpongy, hydeckSpongy), reads(hydeckOil, 2, 'L')],
    ['PURGE AIR SUPPLY', drawn(air), reads(purgeAir, 1, 'kg/cm²')],
    ['LEVEL TRANSMITTERS', drawn(transmitters), live ? failed : '—'],
  ];
};

export const fireRail: RailList = ({ fire: { mist, mainsOK, onBattery, gaBusOK } }) => [
  ['WATER MIST PUMP', machine(mist.pumpRunning, mist.lrbFault), reads(mist.pressure, 0, 'bar')],
  ['FIRE PANEL MAINS', machine(mainsOK, onBattery), onBattery ? 'ON BATT' : 'OK'],
  ['GA SOUNDERS BUS', machine(gaBusOK, !gaBusOK), ''],
];

export const co2Rail: RailList = ({ co2 }) => [
  ['CO2 MANIFOLD', 'na', reads(co2.manifoldPress, 0, 'bar')],
  ['CYLINDER BANK', machine(true, co2.cylinderWeightPct < 95), reads(co2.cylinderWeightPct, 0, '%')],
];
