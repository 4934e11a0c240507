import { Mesh, MeshBasicMaterial, SphereGeometry } from 'three';
import { DIP_COLOURS, LED_PLACE, MPC_PARTS, PILLARS } from './mpc.parts';
import { LED_COLOURS } from './mpc-led';
import type { CameraPosition } from './orbit-input';
import { SmallView } from './small-view';

/** A 3D view of the controller card with its status lamp. */
interface MpcScene {
  render(eye: CameraPosition, led: keyof typeof LED_COLOURS): void;
  pick(x: number, y: number): string | undefined;
}

export function mpcScene(canvas: HTMLCanvasElement): MpcScene {
  const view = new SmallView(canvas, {
    from: [-2, -0.2, -1.5],
    to: [2, 1, 1.5],
    cell: 0.045,
    fov: 45,
    stage: { groundY: -0.12, discR: 7 },
  });
  view.addParts(PILLARS);
  const cards = Object.entries(MPC_PARTS).map(([key, parts]) => view.addParts(parts, key));
  view.finish();
  DIP_COLOURS.forEach((colour, i) => {
    for (const card of cards) card.get(`dip${i + 1}`)?.paint(colour);
  });
  const light = new MeshBasicMaterial();
  const led = new Mesh(new SphereGeometry(0.07, 16, 12), light);
  led.position.set(...LED_PLACE);
  view.addMesh(led, 'led');
  return {
    pick: (x, y) => view.pick(x, y),
    render(eye, colour) {
      light.color.set(LED_COLOURS[colour]);
      view.render(eye);
    },
  };
}
