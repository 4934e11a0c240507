/** The power unit that the screen's keys operate, from 0. Voyages and scenarios do not change it. */
export interface SelectedUnit {
  unit: number;
}
