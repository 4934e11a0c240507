/**
 * Mouse and touch control of a small 3D view: one finger orbits, two fingers zoom and pan, a tap picks a part. Does not
 * depend on a 3D library.
 */
import { clamp } from '../../base/maths';

/** Position of the camera around the point (cx, cy, 0), in radians and metres. */
export interface CameraPosition {
  theta: number;
  /** Angle from the vertical; 0 looks straight down. */
  phi: number;
  r: number;
  cx: number;
  cy: number;
}

type Range = readonly [from: number, to: number];

interface CameraLimits {
  readonly phi: Range;
  readonly r: Range;
  /** Without `cx` and `cy` the view cannot be panned. */
  readonly cx?: Range;
  readonly cy?: Range;
}

export const FIELD_OF_VIEW = 40; // degrees, vertical
const TURN = { theta: 0.007, phi: 0.006 }; // rad for each px
const TAP = 5; // px that a finger may move during a tap
const NO_TAP = 10_000;

interface Finger {
  x: number;
  y: number;
}

export class OrbitInput {
  private readonly eye: CameraPosition;
  private readonly limits: CameraLimits;
  private readonly canvas: () => { x: number; y: number; width: number; height: number };
  private readonly fingers = new Map<number, Finger>();
  private pair: readonly [Finger, Finger] | null = null;
  private orbiting: number | null = null;
  private travel = 0; // px since the first finger went down
  private apart = 0;
  private readonly middle = { x: 0, y: 0 };
  private readonly centre = { x: 0, y: 0 };
  private height = 400;

  constructor(eye: CameraPosition, limits: CameraLimits, canvas: OrbitInput['canvas']) {
    this.eye = eye;
    this.limits = limits;
    this.canvas = canvas;
  }

  /** Changes the camera's distance within its limits, and returns the ratio by which it has changed. */
  private dolly(ratio: number): number {
    const { eye, limits } = this;
    const before = eye.r;
    eye.r = clamp(eye.r * ratio, ...limits.r);
    return eye.r / before;
  }

  /** Pans with the fingers, within the limits. The centre stays in the plane z = 0. */
  private pan(dx: number, dy: number, distance: number): void {
    const { eye, limits } = this;
    if (!limits.cx || !limits.cy) return;
    const k = (2 * distance * Math.tan((FIELD_OF_VIEW / 360) * Math.PI)) / this.height;
    const across = -dx * Math.cos(eye.theta) - dy * Math.cos(eye.phi) * Math.sin(eye.theta);
    eye.cx = clamp(eye.cx + k * across, ...limits.cx);
    eye.cy = clamp(eye.cy + k * dy * Math.sin(eye.phi), ...limits.cy);
  }

  wheel(deltaY: number): void {
    this.dolly(deltaY > 0 ? 1.1 : 0.9);
  }

  down(id: number, x: number, y: number): void {
    this.fingers.set(id, { x, y });
    if (this.fingers.size === 1) {
      this.orbiting = id;
      this.travel = 0;
      return;
    }
    this.orbiting = null;
    this.travel = NO_TAP;
    this.startPinch();
  }

  /** Starts a pinch with the first two fingers that are down. */
  private startPinch(): void {
    const [a, b] = this.fingers.values();
    this.pair = a && b ? [a, b] : null;
    this.apart = 0;
    if (!this.pair) return;
    const { x, y, width, height } = this.canvas();
    this.centre.x = x + width / 2;
    this.centre.y = y + height / 2;
    if (height) this.height = height;
    this.apart = Math.hypot(a.x - b.x, a.y - b.y);
    this.middle.x = (a.x + b.x) / 2;
    this.middle.y = (a.y + b.y) / 2;
  }

  move(id: number, x: number, y: number): void {
    const finger = this.fingers.get(id);
    if (!finger) return;
    const dx = x - finger.x;
    const dy = y - finger.y;
    finger.x = x;
    finger.y = y;
    if (this.fingers.size > 1) this.pinch();
    else if (id === this.orbiting) this.orbit(dx, dy);
  }

  private orbit(dx: number, dy: number): void {
    this.eye.theta -= TURN.theta * dx;
    this.eye.phi = clamp(this.eye.phi - TURN.phi * dy, ...this.limits.phi);
    this.travel += Math.abs(dx) + Math.abs(dy);
  }

  /** Zooms towards the point between the fingers, not towards the centre of the picture. */
  private pinch(): void {
    const { pair, middle, centre, eye } = this;
    if (!pair || !this.apart) return;
    const [a, b] = pair;
    const apart = Math.hypot(a.x - b.x, a.y - b.y);
    if (!apart) return;
    const x = (a.x + b.x) / 2;
    const y = (a.y + b.y) / 2;
    const before = eye.r;
    const scale = this.dolly(this.apart / apart);
    this.pan(x - middle.x, y - middle.y, before);
    if (scale !== 1) this.pan(-(x - centre.x) * (1 - scale), -(y - centre.y) * (1 - scale), before);
    this.apart = apart;
    middle.x = x;
    middle.y = y;
    this.travel = NO_TAP;
  }

  /**
   * Returns true if this was a tap. A finger that is still down after a pinch goes on orbiting and never counts as a
   * tap.
   */
  up(id: number, cancelled = false): boolean {
    if (!this.fingers.delete(id)) return false;
    if (this.fingers.size > 1) {
      this.startPinch();
      return false;
    }
    this.pair = null;
    this.apart = 0;
    this.orbiting = this.fingers.keys().next().value ?? null;
    return this.orbiting === null && !cancelled && this.travel <= TAP;
  }
}

/** Connects a canvas to orbit control. `tap` receives the position in window pixels. */
export function connectOrbitInput(
  canvas: HTMLCanvasElement,
  eye: CameraPosition,
  limits: CameraLimits,
  tap: (x: number, y: number) => void,
): OrbitInput {
  const hand = new OrbitInput(eye, limits, () => canvas.getBoundingClientRect());
  canvas.addEventListener('pointerdown', ({ pointerId, clientX, clientY }) => {
    hand.down(pointerId, clientX, clientY);
    try {
      canvas.setPointerCapture(pointerId);
    } catch {
      // the pointer is gone already; without capture its drag ends at the edge of the canvas
    }
  });
  canvas.addEventListener('pointermove', ({ pointerId, clientX, clientY }) => hand.move(pointerId, clientX, clientY));
  canvas.addEventListener('pointerup', ({ pointerId, clientX, clientY }) => {
    if (hand.up(pointerId)) tap(clientX, clientY);
  });
  canvas.addEventListener('pointercancel', ({ pointerId }) => hand.up(pointerId, true));
  canvas.addEventListener(
    'wheel',
    event => {
      event.preventDefault();
      hand.wheel(event.deltaY);
    },
    { passive: false },
  );
  return hand;
}
