import { InstancedMesh, Matrix4, Mesh, MeshBasicMaterial, SphereGeometry, Vector3 } from 'three';
import type { Parts } from '../../zaza3r/library/parts';
import type { Vec3 } from '../../zaza3r/library/shapes';
import { tube } from '../../zaza3r/library/shapes';
import { roomFloor } from '../../zaza3r/room-floor';
import * as hcu from './hcu.parts';
import { COL, FlowPath, type FlowRow, HCU_FLOWS, type HcuFlow } from './hcu-flows';
import type { HcuMotion } from './hcu-motion';
import type { CameraPosition } from './orbit-input';
import { SmallView } from './small-view';

/** Position of the cylinder's axis, m. */
const CYLINDER: Vec3 = [3.6, 0, -0.42];
const SLUG = 0.05; // m

interface HcuScene {
  render(eye: CameraPosition, motion: HcuMotion, seconds: number): void;
  pick(x: number, y: number): string | undefined;
}

export function hcuScene(canvas: HTMLCanvasElement): HcuScene {
  const view = new SmallView(canvas, {
    from: [-3.8, -0.3, -1.9],
    to: [5.9, 6.4, 1.6],
    cell: 0.1,
    z: -0.3,
    stage: { groundY: -1.2, discR: 16 },
  });
  const { paint, shade, scene } = view;
  view.addParts(hcu.SURROUNDINGS);
  for (const [key, parts] of Object.entries(hcu.HCU_PARTS)) if (parts.length) view.addParts(parts, key);
  const tips = hcu.SENSORS.map(({ key, at, turn, bend }) => {
    view.addParts(cable(at, bend));
    return view.addParts(hcu.SENSOR, key, at, turn).get('tip')!;
  });

  const spool = view.addMovingParts(hcu.SPOOL, paint.plate, 'fiva');
  const plunger = view.addMovingParts(hcu.PLUNGER, paint.plate, 'booster');
  const disc = view.addMovingParts(hcu.VALVE_DISC, paint.plate, 'exhv');
  const spindle = view.addMovingParts(hcu.SPINDLE, paint.plate, 'exhv');
  spool.position.set(0, 1.12, -0.02);
  plunger.position.set(1.15, 0, -0.45);
  for (const part of [disc, spindle]) part.position.set(...CYLINDER);
  const spray = new MeshBasicMaterial({ color: COL.hp, transparent: true, opacity: 0, depthWrite: false });
  for (const at of hcu.SPRAYS) {
    const cone = view.addMovingParts(
      [
        [
          'lathe',
          [
            [0.16, -0.4],
            [0.012, 0],
          ],
          [0, 0, 0],
          'glass',
        ],
      ],
      spray,
    );
    cone.position.set(...at);
  }

  view.finish(roomFloor({ x0: -3.6, x1: 5.6, z0: -1.75, z1: 1.45 }, paint, shade));
  for (const tip of tips) tip.paint(COL.fb);
  const flows = flowLines();
  scene.add(...flows.meshes);

  return {
    pick: (x, y) => view.pick(x, y),
    render(eye, { pose, flowing }, seconds) {
      spool.position.x = pose.spoolX;
      plunger.position.y = pose.plungerY;
      disc.position.y = pose.discY;
      spindle.position.y = pose.spindleY;
      spray.opacity = pose.sprays ? 0.6 : 0;
      flows.step(flowing, seconds);
      view.render(eye);
    },
  };
}

/** Cable from a sensor to the intermediate box, with one bend. */
function cable(from: Vec3, bend?: Vec3): Parts {
  const to = hcu.CABLE_END;
  const over: Vec3 = bend ?? [(from[0] + to[0]) / 2, Math.max(from[1], to[1]) + 0.25, (from[2] + to[2]) / 2];
  return [['tube', [0.005, from, over, to], [0, 0, 0], 'dark']];
}

/** Builds a faint line for each flow, and the slugs that move along it. */
function flowLines() {
  const rows: readonly FlowRow[] = HCU_FLOWS;
  const ball = new SphereGeometry(1, 14, 10);
  const at = new Vector3();
  const stand = new Matrix4();
  const built = rows.map(row => {
    const paint = { color: COL[row.colour], depthTest: !row.inside };
    const line = new MeshBasicMaterial({ ...paint, transparent: true, opacity: 0.28, depthWrite: false });
    const slugs = new InstancedMesh(ball, new MeshBasicMaterial(paint), row.slugs);
    slugs.frustumCulled = false;
    slugs.visible = false;
    const path = new FlowPath(row);
    const size = row.radius ?? SLUG;
    return {
      meshes: [new Mesh(tube(0.011, row.route), line), slugs],
      step(on: boolean, seconds: number): void {
        line.opacity = on ? 0.55 : 0.14;
        slugs.visible = on;
        if (!on) return;
        path.step(seconds, row.speed);
        for (let i = 0; i < row.slugs; i++) {
          path.place(i, at);
          slugs.setMatrixAt(i, stand.makeScale(size, size, size).setPosition(at));
        }
        slugs.instanceMatrix.needsUpdate = true;
      },
    };
  });
  return {
    meshes: built.flatMap(({ meshes }) => meshes),
    step(flowing: Readonly<Record<HcuFlow, boolean>>, seconds: number): void {
      built.forEach((flow, i) => flow.step(flowing[HCU_FLOWS[i].id], seconds));
    },
  };
}
