import * as aux from './auxiliary-rails';
import * as deck from './deck-rails';
import * as elec from './electrical-rails';
import * as engine from './engine-rails';
import type { RailList } from './rail-row';

/** Which machines stand beside which screen. Screens that are not named here have no rail. */
export const RAILS: Readonly<Record<string, RailList>> = {
  operation: engine.engineRail,
  engine: engine.engineRail,
  ecs: engine.engineRail,
  cylinders: engine.engineRail,
  fo: engine.fuelRail,
  lo: engine.lubOilRail,
  cw: engine.coolingRail,
  air: engine.airRail,
  hps: engine.hydraulicRail,
  power: elec.powerRail,
  eg: elec.emergencyGeneratorRail,
  esb: elec.emergencySwitchboardRail,
  hv: elec.highVoltageRail,
  gsp: elec.starterRail,
  thr: elec.thrusterRail,
  elec2: elec.shipElectricRail,
  purifier: aux.purifierRail,
  boiler: aux.boilerRail,
  fwg: aux.freshWaterRail,
  steer: aux.steeringRail,
  accom: aux.airConditioningRail,
  prov: aux.provisionsRail,
  scrubber: aux.scrubberRail,
  bwt: aux.ballastRail,
  inc: aux.incineratorRail,
  stp: aux.sewageRail,
  bilge: aux.bilgeRail,
  deck: deck.deckRail,
  gauge: deck.gaugingRail,
  fire: deck.fireRail,
  co2: deck.co2Rail,
};

export const RAIL_SCREENS = Object.keys(RAILS);
