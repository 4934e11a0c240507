/** Moves the camera to a part and hangs the part's tag above it. */
import {
  BufferAttribute,
  BufferGeometry,
  CanvasTexture,
  Line,
  LinearFilter,
  LineBasicMaterial,
  type PerspectiveCamera,
  type Scene,
  Sprite,
  SpriteMaterial,
  SRGBColorSpace,
  Vector3,
} from 'three';
import { clamp } from '../base/maths';
import { FONT_DROP, PAGE_FONT } from './library/label-atlas';
import type { Vec2, Vec3 } from './library/shapes';
import type { CameraPose, OrbitControls } from './orbit-controls';
import type { Zaza3REngine } from './render-engine';

/** What framing needs to know of a part. */
export interface FramedPart {
  tag: string;
  /** Where it is tapped. */
  pos: Vec3;
  r?: number;
  /** Where the camera looks, if not there. */
  focusPos?: Vec3;
  /** Outward normal of the front from which it is operated. */
  face?: Vec3;
  /** Width and height that must fit on the screen, m. */
  size?: Vec2;
}

export interface FocusOptions {
  dist?: number;
  theta?: number;
  phi?: number;
  label?: boolean;
  faceOn?: boolean;
  /** Distance for a part with a `size`; at 1 it just fits into the picture. */
  fill?: number;
  /** How far right of the middle the part appears, as a share of the picture's width. */
  aside?: number;
  /** False hides the scene's selection ring. */
  ring?: boolean;
}

const AMBER = 0xf2b23a;
const RADIUS = 0.6; // m, for a part that gives none
const FILL = 1.35;
const LEADER = { least: 0.25, most: 1.2, share: 1.4 }; // m above the part; share of its radius
const SIGN_ON_FACE = 0.6; // radii above the middle of a part seen from the front; higher up, the sign would leave the picture
const IN_SIGHT = 0.62; // highest place of a sign on the way from the middle of the picture to its upper edge: below the toolbar
const FROM = { face: 3.1, free: 8 }; // radii; distance of the camera
const SHADE_ABOVE = 0.06; // rad by which the camera looks at a panel from above

export class FocusController {
  i = -1;
  readonly label = new PointerLabel();
  readonly line: Line<BufferGeometry, LineBasicMaterial>;
  private readonly clickables: readonly FramedPart[];
  private readonly controls: OrbitControls;
  readonly camera: PerspectiveCamera;
  private readonly engine: Zaza3REngine;

  constructor(
    scene: Scene,
    clickables: readonly FramedPart[],
    controls: OrbitControls,
    camera: PerspectiveCamera,
    engine: Zaza3REngine,
  ) {
    this.clickables = clickables;
    this.controls = controls;
    this.camera = camera;
    this.engine = engine;
    const segment = new BufferGeometry().setAttribute('position', new BufferAttribute(new Float32Array(6), 3));
    const ink = new LineBasicMaterial({ color: AMBER, transparent: true, opacity: 0.95, depthTest: false });
    this.line = Object.assign(new Line(segment, ink), { renderOrder: 30, visible: false, frustumCulled: false });
    scene.add(this.line, this.label.sprite);
  }

  focus(i: number, options: FocusOptions = {}): void {
    const part = this.clickables[i];
    if (!part) return;
    this.i = i;
    const r = part.r || RADIUS;
    const at = part.focusPos ?? part.pos;
    const faced = part.face && options.faceOn !== false;
    const above = faced ? SIGN_ON_FACE * r : r + clamp(LEADER.share * r, LEADER.least, LEADER.most);
    const pose = this.poseFor(part, at, options);
    const highest = IN_SIGHT * pose.r * Math.tan((this.camera.fov * Math.PI) / 360);
    this.showSign(part.tag, at, Math.min(above, highest), options.label !== false && !(faced && part.size)); // a panel has its own title
    this.controls.setNearLimit(Math.max(0.3, 1.5 * r));
    this.controls.flyTo(pose);
    this.engine.request();
  }

  private showSign(tag: string, [x, y, z]: Vec3, above: number, shown: boolean): void {
    const top = y + above;
    const ends = this.line.geometry.getAttribute('position') as BufferAttribute;
    ends.setXYZ(0, x, y, z).setXYZ(1, x, top, z);
    ends.needsUpdate = true;
    this.label.sprite.position.set(x, top, z);
    this.label.setText(tag);
    this.line.visible = this.label.sprite.visible = shown;
  }

  get selected(): FramedPart | undefined {
    return this.clickables[this.i];
  }

  /** Distance from which a part is shown. */
  distance(part: FramedPart, options: FocusOptions = {}): number {
    const from = part.face && options.faceOn !== false ? FROM.face : FROM.free;
    return this.fittingDistance(part, options.fill) ?? options.dist ?? (part.r || RADIUS) * from;
  }

  private poseFor(part: FramedPart, target: Vec3, options: FocusOptions): CameraPose & { r: number } {
    const face = options.faceOn === false ? undefined : part.face;
    const dist = this.distance(part, options);
    const pose: CameraPose & { r: number } = { target, r: clamp(dist, 0.4, this.controls.maxR) };
    if (face) {
      pose.theta = Math.atan2(face[0], face[2]);
      pose.phi = clamp(Math.acos(clamp(face[1], -1, 1)) - SHADE_ABOVE, 0.35, Math.PI - 0.35);
    }
    if (typeof options.theta === 'number') pose.theta = options.theta;
    if (typeof options.phi === 'number') pose.phi = options.phi;
    if (options.aside) pose.target = this.leftOf(target, pose, options.aside);
    return pose;
  }

  /** Moves the target to the left, as seen in the new view. */
  private leftOf([x, y, z]: Vec3, { r, theta = this.controls.theta }: CameraPose & { r: number }, share: number): Vec3 {
    const { aspect, fov } = this.camera;
    const by = share * 2 * r * Math.tan((fov * Math.PI) / 360) * aspect;
    return [x - by * Math.cos(theta), y, z + by * Math.sin(theta)];
  }

  /** Distance from which the whole part can be seen. */
  private fittingDistance({ size }: FramedPart, fill = FILL): number | undefined {
    if (!size || (!size[0] && !size[1])) return undefined;
    const half = Math.tan(((this.camera.fov || 45) * Math.PI) / 360);
    return Math.max(size[1] / 2 / half, size[0] / 2 / (half * (this.camera.aspect || 1.6))) * fill;
  }

  clear(): void {
    this.i = -1;
    this.line.visible = this.label.sprite.visible = false;
    this.controls.clearNearLimit();
  }
}

const SIGN = { width: 512, height: 64, font: 30 }; // px of its canvas, twice those of the page

/** A sign that faces the camera. It has a canvas of its own, because its text changes with every part. */
export class PointerLabel {
  readonly sprite: Sprite;
  /** In pixels of the page. */
  width = 0;
  private readonly pen: CanvasRenderingContext2D;
  private readonly texture: CanvasTexture;

  constructor() {
    const canvas = Object.assign(document.createElement('canvas'), { width: SIGN.width, height: SIGN.height });
    this.pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    this.texture = Object.assign(new CanvasTexture(canvas), {
      minFilter: LinearFilter,
      magFilter: LinearFilter,
      generateMipmaps: false,
      colorSpace: SRGBColorSpace,
    });
    this.sprite = new Sprite(
      new SpriteMaterial({ map: this.texture, transparent: true, depthTest: false, depthWrite: false }),
    );
    this.sprite.center.set(0.5, 0.2); // stands on the end of its leader
    this.sprite.onBeforeRender = (renderer, _scene, camera) => {
      const { fov = 45 } = camera as PerspectiveCamera;
      const away = -at.copy(this.sprite.position).applyMatrix4(camera.matrixWorldInverse).z;
      const metres = (2 * away * Math.tan((fov * Math.PI) / 360)) / (renderer.domElement.clientHeight || 1); // per pixel
      this.sprite.scale.set((SIGN.width / 2) * metres, (SIGN.height / 2) * metres, 1); // the same size at any distance
      this.sprite.updateMatrixWorld();
    };
    this.sprite.renderOrder = 31;
    this.sprite.visible = false;
  }

  setText(text: unknown): void {
    const { pen } = this;
    const { width, height, font } = SIGN;
    pen.clearRect(0, 0, width, height);
    pen.font = `600 ${font}px ${PAGE_FONT}`;
    const room = width - 2 * font;
    const wide = Math.min(room, pen.measureText(String(text)).width) + font;
    this.width = wide / 2;
    pen.beginPath();
    pen.roundRect((width - wide) / 2, 6, wide, height - 12, font / 4);
    pen.fillStyle = 'rgba(10, 20, 36, 0.94)';
    pen.fill();
    pen.lineWidth = 3;
    pen.strokeStyle = '#f2b23a';
    pen.stroke();
    pen.textAlign = 'center';
    pen.textBaseline = 'middle';
    pen.fillStyle = '#ffd98a';
    pen.fillText(String(text), width / 2, height / 2 + FONT_DROP * font, room);
    this.texture.needsUpdate = true;
  }
}

const at = new Vector3();
