/** Every scene of the ship by the field of the `UI` that keeps it. Each loads when it is first asked for. */
import type { SceneHandle } from './handle';
import type { ShipHolder } from './practice';

export type SceneBuilder = (ui: ShipHolder) => Promise<SceneHandle | null>;

export const scenes: Readonly<Record<string, SceneBuilder>> = {
  air3d: async ui => (await import('./scene-air/scene-air')).buildAirScene(ui),
};
