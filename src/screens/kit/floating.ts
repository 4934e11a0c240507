import { attributeWriter, textWriter } from './dom';
import { boxOnSurface, pointerOnSurface, surfaceSize } from './surface';

/**
 * Where a floating panel stands, in surface pixels, and whether it is minimised. The panel's owner keeps this, because the
 * panel is rebuilt often.
 */
export interface Placement {
  /** Null for the default position, until the user moves the panel. */
  pos: { left: number; top: number } | null;
  min: boolean;
}

export interface FloatingOptions {
  /** What the minimise key shows while the panel is minimised, and while it is not. */
  readonly glyphs?: readonly [minimised: string, normal: string];
}

const MARGIN = 4; // px that stay free at every edge of the window
const ASSUMED_SIZE = { width: 400, height: 60 }; // px assumed for a panel that has no size yet

export const minBtnHtml = (): string =>
  '<button type="button" class="btn tp-min" title="Minimize" aria-label="Minimize">▼</button>';

/** Moves a panel to its stored position, or as close to it as the window allows. Owners may call it after a resize. */
export function clampToViewport(panel: HTMLElement | null, placement: Placement | null): void {
  if (!panel || !placement?.pos) return;
  const room = surfaceSize();
  const { width, height } = boxOnSurface(panel);
  const within = (at: number, size: number, whole: number): number =>
    Math.max(MARGIN, Math.min(at, whole - size - MARGIN));
  const left = within(placement.pos.left, width || ASSUMED_SIZE.width, room.width);
  const top = within(placement.pos.top, height || ASSUMED_SIZE.height, room.height);
  placement.pos = { left, top };
  Object.assign(panel.style, { left: `${left}px`, top: `${top}px`, right: 'auto', bottom: 'auto', transform: 'none' });
}

/**
 * Moves a panel beside the element that it describes, if it covers that element and the element is too tall to be seen above
 * it. A panel that the user has moved stays where it is.
 */
export function placeBeside(panel: HTMLElement, placement: Placement, place: Element | null): void {
  if (placement.pos) return;
  Object.assign(panel.style, { left: '', transform: '' });
  if (!place) return;
  const room = surfaceSize().width;
  const [own, covered] = [boxOnSurface(panel), boxOnSurface(place)];
  const isCovered = own.left < covered.right && own.right > covered.left;
  if (!isCovered || covered.height < own.top - 2 * MARGIN) return;
  const left = covered.left > room - covered.right ? covered.left - own.width - MARGIN : covered.right + MARGIN;
  if (left < MARGIN || left + own.width > room - MARGIN) return; // no room beside it
  Object.assign(panel.style, { left: `${left}px`, transform: 'none' });
}

/** Lets the user move a panel by its head and minimise it with the key there. Call it once after each rebuild. */
export function makeDraggable(
  panel: HTMLElement,
  placement: Placement,
  { glyphs = ['▲', '▼'] }: FloatingOptions = {},
): void {
  const head = panel.querySelector<HTMLElement>('.tp-head');
  if (!head) return;
  const key = panel.querySelector<HTMLElement>('.tp-min');
  const glyph = textWriter(key);
  const title = attributeWriter(key, 'title');
  const name = attributeWriter(key, 'aria-label');
  const show = (): void => {
    panel.classList.toggle('minimised', placement.min);
    glyph(placement.min ? glyphs[0] : glyphs[1]);
    title(placement.min ? 'Restore' : 'Minimize');
    name(placement.min ? 'Restore' : 'Minimize');
    clampToViewport(panel, placement); // its size has changed
  };
  show();
  key?.addEventListener('click', () => {
    placement.min = !placement.min;
    show();
  });
  followPointer(panel, head, placement);
}

function followPointer(panel: HTMLElement, head: HTMLElement, placement: Placement): void {
  let grip: { x: number; y: number } | null = null;
  const follow = (event: PointerEvent): void => {
    if (!grip) return;
    const { x, y } = pointerOnSurface(event);
    placement.pos = { left: x - grip.x, top: y - grip.y };
    clampToViewport(panel, placement);
  };
  const release = (): void => {
    grip = null;
    panel.classList.remove('dragging');
  };
  head.addEventListener('pointerdown', event => {
    if ((event.target as Element).closest('button')) return;
    const { x, y } = pointerOnSurface(event);
    const box = boxOnSurface(panel); // also right if the style sheet has placed it
    grip = { x: x - box.x, y: y - box.y };
    panel.classList.add('dragging');
    try {
      head.setPointerCapture(event.pointerId);
    } catch {
      // the pointer is gone already
    }
  });
  head.addEventListener('pointermove', follow);
  for (const end of ['pointerup', 'pointercancel', 'lostpointercapture'] as const) head.addEventListener(end, release);
}
