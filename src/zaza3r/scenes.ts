/** Every scene of the ship. The list feeds the screens and the structural audit; a scene loads when it is first asked for. */
import type { SceneHandle } from './handle';
import type { ShipHolder } from './practice';

export interface SceneRow {
  /** In the reports of the audit. */
  readonly id: string;
  /** The field of the `UI` that keeps the scene. */
  readonly field: string;
  build(ui: ShipHolder): Promise<SceneHandle | null>;
}

export const SCENES: readonly SceneRow[] = [
  {
    id: 'air',
    field: 'air3d',
    build: async ui => (await import('./scene-air/scene-air')).buildAirScene(ui),
  },
  {
    id: 'steer-cut',
    field: 'steerCut3d',
    build: async ui => (await import('./scene-steer/scene-steer')).buildSteerCutScene(ui),
  },
];

export const scenes: Readonly<Record<string, SceneRow['build']>> = Object.fromEntries(
  SCENES.map(({ field, build }) => [field, build]),
);
