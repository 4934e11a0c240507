import type { LinkControls } from '../../zaza3r/chrome/link-bar';
import type { PartEntry, SceneHandle } from '../../zaza3r/scene-handle';
import type { UI } from '../shell/ui';

/** The 3D side, as the screens use it. It is loaded when 3D is first used, so that it does not delay the start. */
export interface Rooms {
  /** True if this computer can draw in 3D. The first call tests it. */
  zaza3rAvailable(): boolean;
  /** Adds the bar that switches a room between the running plant and a practice copy. Another call replaces its controls. */
  attach3dChrome(stage: HTMLElement, controls: { relink(): void; reset(): void; says?: LinkControls['says'] }): void;
  attach3dParts(stage: HTMLElement, controls: { parts(): readonly PartEntry[]; onFocus(tag: string): void }): void;
  /** Functions that build the scenes, by the name of the `UI` field that holds the scene. */
  readonly scenes: Readonly<Record<string, (ui: UI) => Promise<SceneHandle | null>>>;
}
