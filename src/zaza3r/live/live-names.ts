/** Keeps the names of a room readable, whatever the camera, the window and the toolbars do. */
import type { Frame } from '../callout-layout';
import type { CalloutSet } from '../callouts';
import { STAGES } from '../element';

const BARS =
  '.s3d-chrome-row, .s3d-chrome-say, .s3d-studyhdr, .s3d-parts, .s3d-bar-wrap, .s3d-pill, .fo3d-card, .fo3d-hint';

/** Before each picture. */
export function fitNames(names: CalloutSet, canvas: HTMLElement, signed?: string): void {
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
  names.fit({ width, height, bars, signed });
}
