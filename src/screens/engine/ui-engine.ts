import '../../styles/engine.css';
import { turned } from '../../core/engine/crank-angle';
import type { Simulation } from '../../core/simulation';
import { drawingPanel, screen } from '../kit/panel';
import { animated } from '../kit/ticker';
import type { UI } from '../shell/ui';
import { type ElevationLinks, elevation } from './engine-elevation';
import { sampleTiming, type Watch } from './engine-watch';

export function buildEngineScreen(ui: UI, section: HTMLElement) {
  const watch: Watch = { unit: 0, view: 'elev', metric: 'exh', crank: 0 };
  const links: ElevationLinks = { select: () => {}, toHcu: () => {}, moving: [] };
  const refresh = screen(drawingPanel('Engine', elevation(links)))(ui, section);
  const wake = animated(
    () => section.classList.contains('active'),
    seconds => {
      watch.crank = (((watch.crank + turned(ui.sim, seconds)) % 360) + 360) % 360;
      for (const move of links.moving) move(ui.sim, watch.crank);
    },
  );
  return (sim: Simulation) => {
    sampleTiming(sim.mecs);
    refresh(sim);
    wake();
  };
}
