/** The names of machines: a dot on the part, a thin leader, and a label on a ring round the model. */
import {
  BufferAttribute,
  BufferGeometry,
  DynamicDrawUsage,
  InstancedMesh,
  LineBasicMaterial,
  LineSegments,
  Matrix4,
  MeshBasicMaterial,
  type PerspectiveCamera,
  type Scene,
  SphereGeometry,
  type Sprite,
  Vector3,
} from 'three';
import { clamp } from '../base/maths';
import { assignSlots, penalties, SLOTS, type Slot, spreadBearings } from './callout-layout';
import { LabelAtlas } from './library/label-atlas';
import type { Vec3 } from './library/shapes';

export interface CalloutOptions {
  ringR?: number;
  ringY?: number;
  /** Labels stand high and low in turn, so that neighbours don't touch. */
  yHi?: number;
  yLo?: number;
  /** How much a label follows the height of its part. */
  followY?: number;
  labelScale?: number;
  /** Lets the ring choose places by what is seen. */
  camera?: PerspectiveCamera;
  max?: number;
  color?: string;
  leader?: number;
  dot?: number;
}

/** Labels keep their size on screen, and clear of the toolbars. */
export interface Trim {
  /** Metres from which a label has exactly its own size. */
  ref: number;
  /** Metres; a label nearer to the lens is left out. */
  near: number;
  min?: number;
  max?: number;
}

interface Item {
  pos: Vec3;
  sprite: Sprite;
}

const LEADER_END = 0.06; // m below the middle of the label
const EMPHASIS = 1.3;
const STILL = 6; // steps before the ring is laid out again
const MOVED = 0.001; // m
const BEYOND = 0.2; // half widths past the side from which a label is still drawn in

export class CalloutSet {
  readonly atlas: LabelAtlas;
  readonly items: Item[] = [];
  readonly line: LineSegments<BufferGeometry, LineBasicMaterial>;
  readonly dots: InstancedMesh;
  readonly labelScale: number;
  _lastIdx: readonly number[] = [];
  _lastEmph = -1;
  /** Where something of the page lies over the picture, −1 to 1 both ways. */
  covered: (x: number, y: number) => boolean = () => false;
  private readonly scene: Scene;
  private readonly centre: Vector3;
  private readonly ring: { r: number; y: number; hi: number; lo: number; follow: number };
  private readonly camera?: PerspectiveCamera;
  private readonly max: number;
  private readonly seenFrom = new Vector3();
  private stale = false;
  private still = 0;
  /** By leader, the callout to which it belongs. */
  private order: number[] = [];

  constructor(scene: Scene, centre: Vec3 = [0, 0, 0], options: CalloutOptions = {}) {
    const { ringR = 4.4, ringY = centre[1] + 1.4, yHi = 1.1, yLo = -0.5, followY = 0, max = 6 } = options;
    this.scene = scene;
    this.centre = new Vector3(...centre);
    this.ring = { r: ringR, y: ringY, hi: yHi, lo: yLo, follow: followY };
    this.labelScale = options.labelScale ?? 3;
    this.camera = options.camera;
    this.max = max;
    this.atlas = new LabelAtlas(4, 8, 512, 64, {
      fontPx: 44,
      halo: true,
      mips: true,
      color: options.color ?? '#eef4fd',
    });
    const ends = new BufferAttribute(new Float32Array(max * 6), 3).setUsage(DynamicDrawUsage);
    const ink = new LineBasicMaterial({
      color: options.leader ?? 0xf2c66a,
      transparent: true,
      opacity: 0.92,
      depthTest: false,
    });
    this.line = new LineSegments(new BufferGeometry().setAttribute('position', ends), ink);
    this.dots = new InstancedMesh(
      new SphereGeometry(0.075, 8, 6),
      new MeshBasicMaterial({ color: options.dot ?? 0xffd98a, depthTest: false, transparent: true }),
      max,
    );
    Object.assign(this.line, { renderOrder: 30, frustumCulled: false, visible: false });
    Object.assign(this.dots, { renderOrder: 31, frustumCulled: false, count: 0 });
    scene.add(this.line, this.dots);
  }

  /** Every part that may ever be named, when the scene is built; the number is its name from then on. */
  register(pos: Vec3, text: string): number {
    const sprite = this.atlas.make(text, this.labelScale);
    sprite.visible = false;
    sprite.renderOrder = 32;
    this.scene.add(sprite);
    return this.items.push({ pos, sprite }) - 1;
  }

  clear(): void {
    this.show([]);
  }

  show(indices: readonly number[] = [], emphasised = -1): void {
    for (const { sprite } of this.items) sprite.visible = false;
    const shown = indices.slice(0, this.max);
    this._lastIdx = shown;
    this._lastEmph = emphasised;
    this.stale = false;
    this.still = 0;
    if (this.camera) this.seenFrom.copy(this.camera.position);
    const angles = this.angles(shown.map(i => this.items[i].pos));
    const order = shown.map((_, k) => k).sort((a, b) => angles[a] - angles[b]);
    this.order = order.map(k => shown[k]);
    order.forEach((k, place) => this.put(shown[k], angles[k], place));
    this.dots.count = shown.length;
    this.dots.instanceMatrix.needsUpdate = true;
    this.line.visible = shown.length > 0;
    this.line.geometry.setDrawRange(0, 2 * shown.length);
    this.line.geometry.getAttribute('position').needsUpdate = true;
  }

  private put(i: number, angle: number, place: number): void {
    const { pos, sprite } = this.items[i];
    const { r, y, hi, lo, follow } = this.ring;
    sprite.position.set(
      this.centre.x + r * Math.cos(angle),
      y + (pos[1] - this.centre.y) * follow + (place % 2 ? hi : lo),
      this.centre.z + r * Math.sin(angle),
    );
    this.size(i, this.labelScale * (i === this._lastEmph ? EMPHASIS : 1));
    sprite.visible = true;
    const ends = this.line.geometry.getAttribute('position');
    ends.setXYZ(2 * place, ...pos);
    this.end(place, sprite.position);
    this.dots.setMatrixAt(place, new Matrix4().setPosition(...pos));
  }

  private end(place: number, { x, y, z }: Vector3): void {
    this.line.geometry.getAttribute('position').setXYZ(2 * place + 1, x, y - LEADER_END, z);
  }

  private size(i: number, width: number): void {
    this.items[i].sprite.scale.set(width, (width * this.atlas.ch) / this.atlas.cw, 1);
  }

  private angles(parts: readonly Vec3[]): number[] {
    const { camera, centre, ring } = this;
    if (!camera) return spreadBearings(parts.map(([x, , z]) => Math.atan2(z - centre.z, x - centre.x)));
    camera.updateMatrixWorld();
    const seen = (p: Vector3): Slot => ({ distance: p.distanceTo(camera.position), ...p.clone().project(camera) });
    const slots = Array.from({ length: SLOTS }, (_, s) => {
      const a = (s * 2 * Math.PI) / SLOTS;
      const at = (up: number): Slot =>
        seen(new Vector3(centre.x + ring.r * Math.cos(a), ring.y + up, centre.z + ring.r * Math.sin(a)));
      const covered = [ring.hi, ring.lo].map(at).some(({ x, y }) => this.covered(x, y));
      return { ...at(0), covered };
    });
    const toRing = new Vector3(centre.x, ring.y, centre.z).distanceTo(camera.position);
    const costs = penalties(slots, toRing, ring.r, seen(centre).x);
    const chosen = assignSlots(
      parts.map(p => seen(new Vector3(...p))),
      slots,
      costs,
    );
    return chosen.map(s => (s * 2 * Math.PI) / SLOTS);
  }

  /** Lays the ring out again once the camera has come to rest. True while that is still to come. */
  autoRefresh(): boolean {
    const { camera } = this;
    if (!camera || !this._lastIdx.length) return false;
    if (camera.position.distanceTo(this.seenFrom) > MOVED) {
      this.seenFrom.copy(camera.position);
      this.stale = true;
      this.still = 0;
      return true;
    }
    if (!this.stale) return false;
    if (++this.still <= STILL) return true;
    this.show(this._lastIdx, this._lastEmph);
    return false;
  }

  /** Sizes the shown labels for the camera, and drops those that something covers and those too near the lens. */
  trim({ ref, near, min = 0.2, max = 1.45 }: Trim): void {
    const { camera } = this;
    if (!camera) return;
    const at = new Vector3();
    const right = new Vector3();
    this.order.forEach((i, place) => {
      const { pos, sprite } = this.items[i];
      const distance = camera.position.distanceTo(sprite.position);
      this.size(i, this.labelScale * clamp(distance / ref, min, max) * (i === this._lastEmph ? 1.25 : 1));
      const { x, y, z } = at.copy(sprite.position).project(camera);
      const depth = -at.copy(sprite.position).applyMatrix4(camera.matrixWorldInverse).z;
      const span = depth * Math.tan((camera.fov * Math.PI) / 360) * camera.aspect; // m from the middle to the side
      const half = sprite.scale.x / 2 / span;
      const inward = Math.sign(x) * clamp(Math.abs(x) + half - 1, 0, half + BEYOND);
      sprite.center.x = 0.5 + inward / (2 * half);
      sprite.visible = distance >= near && !this.covered(x - inward, y) && z <= 1;
      const end = right
        .setFromMatrixColumn(camera.matrixWorld, 0)
        .multiplyScalar(-inward * span)
        .add(sprite.position);
      const dot = sprite.visible ? clamp(camera.position.distanceTo(at.set(...pos)) / ref, min, 1) : 0;
      this.dots.setMatrixAt(place, new Matrix4().makeScale(dot, dot, dot).setPosition(at));
      if (sprite.visible) this.end(place, end);
      else this.line.geometry.getAttribute('position').setXYZ(2 * place + 1, ...pos);
    });
    this.line.geometry.getAttribute('position').needsUpdate = true;
    this.dots.instanceMatrix.needsUpdate = true;
  }
}
