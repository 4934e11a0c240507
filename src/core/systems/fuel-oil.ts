/** Fuel booster loop of the main engine, fuel service of the generator engines, and the gas-oil chiller: the records. */
export const newFuelOil = () => ({
  sup1: false,
  sup2: false,
  supplyPump: false, // derived from the two above
  circ1: false,
  circ2: false,
  circPump: false, // derived from the two above
  heater: false,
  mode: 'MDO' as 'MDO' | 'HFO',
  pressure: 0, // bar in the booster rail
  supPress: 0, // bar after the supply pumps
  temp: 35, // °C
  viscosity: 14, // cSt
  filterDp: 0.25, // bar
  consumption: 0,
  hfoGrade: 'HFO' as 'HFO' | 'LSHFO',
  servLevel: 75, // %
  servSuction: true,
  servName: 'HFO SERV(P)',
  filterSel: 'A' as 'A' | 'B',
  filterDpBias: 0,
  filterFreshTimer: 0, // s
  bypassOpen: false,
  supSuction: true,
  supDisch: true,
  circSuction: true,
  circDisch: true,
  fmBypass: false,
  heaterBypass: false,
  returnValve: true,
  mgoSel: 'MGO' as 'MGO' | 'LSMGO',
  geMode: 'HFO' as 'HFO' | 'MGO',
  geMgoSel: 'MGO' as 'MGO' | 'LSMGO',
  geMgoPump: false,
  geEmcyMgoPump: false,
  gePress: 6.0, // bar
  geTemp: 150, // °C
  geVisc: 13, // cSt
  oe405: true,
  oe059: true,
});
export type FuelOil = ReturnType<typeof newFuelOil>;

const chillerCompressor = () => ({
  running: false,
  hp: 0, // bar
  lp: 0, // bar
  op: 0, // bar of oil
  tripped: false,
  hpTripped: false,
  hours: 0,
});

export const newGasOilChiller = () => ({
  duty: 0,
  compressors: [chillerCompressor(), chillerCompressor()],
  brineDuty: 0,
  brinePumps: [{ running: false }, { running: false }],
  brineTemp: 29, // °C
  _oilFailT: 0, // s
});
export type GasOilChiller = ReturnType<typeof newGasOilChiller>;
