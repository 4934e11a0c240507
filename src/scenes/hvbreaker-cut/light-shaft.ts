/** Light that falls through the cut-away wall, with dust in it. It makes visible that the cubicle is open there. */
import {
  AdditiveBlending,
  BoxGeometry,
  BufferGeometry,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  Points,
  PointsMaterial,
} from 'three';
import { seededRandom } from '../../base/seeded-random';
import { canvasTexture } from '../../zaza3r/library/canvases';

const PALE = 0xbfd8f0;
const MOTES = 26;
const CLIMB = { from: 1.55, high: 2.1 };

export class LightShaft {
  readonly group = new Group();
  private readonly dust: Points;
  private readonly places = new Float32BufferAttribute(new Float32Array(3 * MOTES), 3);
  /** Start position of each mote, and the share of its climb that it covers per second. */
  private readonly motes: readonly { x: number; z: number; phase: number; rate: number }[];
  private clock = 0;

  constructor() {
    const shines = { color: PALE, blending: AdditiveBlending, transparent: true, depthWrite: false } as const;
    const shaft = new Mesh(new BoxGeometry(0.95, 2.05, 1.45), new MeshBasicMaterial({ ...shines, opacity: 0.018 }));
    shaft.position.set(0.62, 2.55, -0.15);
    shaft.rotation.z = -0.2;
    const between = seededRandom(14);
    this.motes = Array.from({ length: MOTES }, () => ({
      x: between(0.15, 1.15),
      z: between(-0.9, 0.8),
      phase: between(),
      rate: between(0.02, 0.07),
    }));
    const paint = new PointsMaterial({ ...shines, size: 0.034, map: mote(), opacity: 0.5 });
    this.dust = new Points(new BufferGeometry().setAttribute('position', this.places), paint);
    Object.assign(this.dust, { frustumCulled: false, renderOrder: 11, visible: false });
    this.group.add(shaft, this.dust);
  }

  /** Returns true while the dust is visible. */
  animate(dust: number, dt: number): boolean {
    this.dust.visible = dust > 0.05;
    if (!this.dust.visible) return false;
    this.clock += dt;
    this.motes.forEach(({ x, z, phase, rate }, i) => {
      const share = (phase + rate * this.clock) % 1;
      const sways = 0.06 * Math.sin(6.2 * share + i);
      this.places.setXYZ(i, x, CLIMB.from + CLIMB.high * share, z + sways);
    });
    this.places.needsUpdate = true;
    return true;
  }
}

const mote = () =>
  canvasTexture(32, 32, pen => {
    const fade = pen.createRadialGradient(16, 16, 0, 16, 16, 16);
    fade.addColorStop(0, '#ffffff');
    fade.addColorStop(1, '#000000');
    pen.fillStyle = fade;
    pen.fillRect(0, 0, 32, 32);
  });
