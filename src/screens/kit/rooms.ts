import type { LinkControls } from '../../zaza3r/chrome/link-bar';
import type { PartEntry, SceneHandle } from '../../zaza3r/handle';
import type { UI } from '../shell/ui';

/** What the screens ask of the 3D side. It is loaded when 3D is first asked for, so that no start waits for it. */
export interface Rooms {
  /** Whether this installation can draw in 3D; the first call finds out. */
  zaza3rAvailable(): boolean;
  /** The bar that links a room with the running plant or with a practice copy. Calling again renews the controls. */
  attach3dChrome(stage: HTMLElement, controls: { relink(): void; reset(): void; says?: LinkControls['says'] }): void;
  attach3dParts(stage: HTMLElement, controls: { parts(): readonly PartEntry[]; onFocus(tag: string): void }): void;
  /** Builders by the field of the `UI` that keeps their scene. */
  readonly scenes: Readonly<Record<string, (ui: UI) => Promise<SceneHandle | null>>>;
}
