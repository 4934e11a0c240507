/** What counts as a tap on the one canvas, and which part it means. */
import { type Camera, Ray, type Vector2, Vector3 } from 'three';

const TAP = { px: 6, ms: 300 };

/** Calls back with the place, −1 to 1 both ways. A second finger makes it a gesture. */
export function listenForTaps(canvas: HTMLElement, tapped: (x: number, y: number) => void): void {
  let down: { id: number; x: number; y: number; at: number } | null = null;
  let fingers = 0;
  const listen = (name: 'pointerdown' | 'pointerup' | 'pointercancel', hear: (event: PointerEvent) => void) =>
    canvas.addEventListener(name, hear, { capture: true });
  listen('pointerdown', ({ pointerId: id, clientX: x, clientY: y }) => {
    fingers++;
    down = fingers === 1 ? { id, x, y, at: performance.now() } : null;
  });
  listen('pointercancel', () => {
    fingers = Math.max(0, fingers - 1);
    down = null;
  });
  listen('pointerup', ({ pointerId, clientX: x, clientY: y }) => {
    fingers = Math.max(0, fingers - 1);
    const from = down;
    down = null;
    if (from?.id !== pointerId || performance.now() - from.at >= TAP.ms) return;
    if (Math.hypot(x - from.x, y - from.y) >= TAP.px) return;
    const box = canvas.getBoundingClientRect();
    tapped(((x - box.left) / box.width) * 2 - 1, 1 - ((y - box.top) / box.height) * 2);
  });
}

/** What can be hit of a part. */
export interface Ball {
  readonly part: number;
  readonly at: Vector3;
  readonly r: number;
}

export function rayThrough(camera: Camera, at: Vector2): Ray {
  const from = new Vector3().setFromMatrixPosition(camera.matrixWorld);
  return new Ray(from, new Vector3(at.x, at.y, 0.5).unproject(camera).sub(from).normalize());
}

/**
 * The part that a ray means, or −1. Of the balls that overlap in front of the eye it is the one whose middle the ray
 * passes closest, measured in the ball's own radius: so a small valve before a large vessel can be hit, and so can the
 * vessel.
 */
export function hitPart(ray: Ray, balls: readonly Ball[]): number {
  const hits = balls.flatMap(({ part, at, r }) => {
    const along = at.clone().sub(ray.origin).dot(ray.direction);
    const off = ray.distanceToPoint(at);
    const half = Math.sqrt(r * r - off * off);
    return off < r && along + half > 0 ? [{ part, off: off / r, near: along - half, far: along + half }] : [];
  });
  if (!hits.length) return -1;
  const front = hits.reduce((a, b) => (b.near < a.near ? b : a));
  return hits.filter(({ near }) => near <= front.far).reduce((a, b) => (b.off < a.off ? b : a)).part;
}
