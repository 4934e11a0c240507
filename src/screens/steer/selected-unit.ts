/** The power unit that the keys of the screen act on, from 0. It is the screen's own: no voyage or scenario touches it. */
export interface SelectedUnit {
  unit: number;
}
