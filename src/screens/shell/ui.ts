import type { SafetySystem } from '../../core/alarms/safety-system';
import { setScenario } from '../../core/scenario';
import type { Ship } from '../../core/ship';
import type { Simulation } from '../../core/simulation';
import type { ScenarioName } from '../../plant/kit/tables';
import type { Refresh } from '../kit/panel';
import { fitSurface } from '../kit/surface';
import type { UiHooks } from './hooks';
import { MODULES } from './modules';
import {
  bindMenu,
  bindNavFolders,
  currentScreen,
  goBack,
  layOutScreens,
  navRowFor,
  type Place,
  recordNav,
} from './navigation';
import type { SoundCalls, TutorCalls } from './neighbours';
import { SCREENS } from './screens';
import { liveTopBar } from './topbar';

export interface UI extends UiHooks {}

/** The page over the ship. A thin front: screens, menu and top bar have modules of their own. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the hooks of all screens are members of the one UI
export class UI implements Ship {
  readonly sim: Simulation;
  readonly safety: SafetySystem;
  tutor?: TutorCalls;
  sound?: SoundCalls;
  module = 'full';
  navHistory: Place[] = [];
  _suppressHist = false;
  soundOn = false;
  private readonly refreshers = new Map<string, Refresh>();
  private readonly refreshTopBar: (sim: Simulation, safety: SafetySystem) => void;

  constructor(sim: Simulation, safety: SafetySystem) {
    this.sim = sim;
    this.safety = safety;
    safety.scope = new Set(MODULES.full.systems);
    fitSurface();
    layOutScreens();
    this.buildAll();
    this.refreshTopBar = liveTopBar();
    bindMenu(this);
    document.getElementById('btn-back')?.addEventListener('click', () => this.goBack());
    bindNavFolders();
  }

  /** Every screen is built once and lives for the whole run. */
  buildAll(): void {
    for (const { id, build } of SCREENS) {
      const refresh = build?.(this, document.getElementById(`screen-${id}`) as HTMLElement);
      if (refresh) this.refreshers.set(id, refresh);
    }
  }

  /** At most ten times a second: the strip around the screens, then only the screen that is shown. */
  update(): void {
    this.refreshTopBar(this.sim, this.safety);
    this.refreshers.get(this.currentScreen())?.(this.sim);
  }

  scenario(name: ScenarioName): void {
    setScenario(this, name);
  }

  applyModule(id: string, _silent = false): void {
    this.module = id;
  }

  currentScreen(): string {
    return currentScreen();
  }

  navRowFor(screen: string): HTMLElement | null {
    return navRowFor(screen);
  }

  recordNav(): void {
    recordNav(this);
  }

  goBack(): void {
    goBack(this);
  }
}
