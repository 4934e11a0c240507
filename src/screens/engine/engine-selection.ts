/** What is selected on the engine screen, for as long as the page is open. */
export interface EngineSelection {
  /** The selected cylinder, from 0. */
  unit: number;
  view: 'elev' | 'sect';
  metric: 'exh' | 'dev';
  /** Degrees of the crankshaft after cylinder 1's top dead centre, from 0 to below 360. */
  crank: number;
}
