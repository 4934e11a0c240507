/** Keeps the names of a room readable, whatever the camera, the window and the toolbars do. */
import { type PerspectiveCamera, Vector3 } from 'three';
import type { Frame } from '../callout-layout';
import type { CalloutSet } from '../callouts';
import { STAGES } from '../element';
import type { FocusController, Framed } from '../focus';

const BARS =
  '.s3d-chrome-row, .s3d-chrome-say, .s3d-studyhdr, .s3d-parts, .s3d-bar-wrap, .s3d-pill, .fo3d-card, .fo3d-hint';

const SIGN = 28; // px, its height

/** Before each picture. `sign` hangs over the selected part, which needs no other name; `signs` are there already. */
export function fitNames(
  names: CalloutSet,
  canvas: HTMLElement,
  { label: sign, selected, camera }: FocusController,
  signs: readonly Frame[],
): void {
  const { clientWidth: width, clientHeight: height } = canvas;
  if (!width) return;
  const box = canvas.getBoundingClientRect();
  const scale = box.width / width; // the page may be scaled as a whole
  const bars = [...(canvas.closest(STAGES)?.querySelectorAll(BARS) ?? [])].flatMap((bar): Frame[] => {
    const { left, right, top, bottom } = bar.getBoundingClientRect();
    if (right === left) return [];
    return [
      {
        left: (left - box.left) / scale,
        right: (right - box.left) / scale,
        top: (top - box.top) / scale,
        bottom: (bottom - box.top) / scale,
      },
    ];
  });
  const taken = [...signs];
  if (sign.sprite.visible) {
    const { x, y } = sign.sprite.position.clone().project(camera);
    const [middle, foot] = [((1 + x) / 2) * width, ((1 - y) / 2) * height];
    taken.push({ left: middle - sign.width / 2, right: middle + sign.width / 2, top: foot - SIGN, bottom: foot });
  }
  if (selected) bars.push(...panel(selected, camera, width, height));
  names.fit({ width, height, bars, taken, signed: selected?.tag });
}

/** What a selected panel covers of the picture: it hides like a toolbar, and is there to be read. */
function panel(
  { pos, focusPos, face, size }: Framed,
  camera: PerspectiveCamera,
  width: number,
  height: number,
): Frame[] {
  if (!face || !size) return [];
  const across = new Vector3(face[2], 0, -face[0]).normalize();
  const corners = [-0.5, 0.5].map(side =>
    new Vector3(...(focusPos ?? pos))
      .addScaledVector(across, side * size[0])
      .add(new Vector3(0, side * size[1], 0))
      .project(camera),
  );
  if (corners.some(({ z }) => z > 1)) return []; // behind the eye
  const [xs, ys] = [corners.map(({ x }) => ((1 + x) / 2) * width), corners.map(({ y }) => ((1 - y) / 2) * height)];
  return [{ left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) }];
}
