import { attributeOf, textOf } from './dom';
import { boxOnSurface, pointerOnSurface, surfaceSize } from './surface';

/**
 * Panels that float over the screens while the plant is worked beneath them. They are rebuilt often, so where one stands
 * and whether it shows only its head is kept by its owner, in pixels of the surface.
 */
export interface Placement {
  /** Its own default place, until somebody has moved it. */
  pos: { left: number; top: number } | null;
  min: boolean;
}

export interface FloatLook {
  /** What the minimise key shows while the panel is minimised, and while it is not. */
  readonly glyphs?: readonly [minimised: string, normal: string];
}

const MARGIN = 4; // px that stay free at every edge of the window
const UNLAID = { width: 400, height: 60 }; // px taken for a panel that has no size yet

export const minBtnHtml = (): string =>
  '<button type="button" class="btn tp-min" title="Minimize" aria-label="Minimize">▼</button>';

/** Puts a panel where it was left, as far as the window allows. Owners may call it when the window changes. */
export function clampToViewport(panel: HTMLElement | null, placement: Placement | null): void {
  if (!panel || !placement?.pos) return;
  const room = surfaceSize();
  const { width, height } = boxOnSurface(panel);
  const within = (at: number, size: number, whole: number): number =>
    Math.max(MARGIN, Math.min(at, whole - size - MARGIN));
  const left = within(placement.pos.left, width || UNLAID.width, room.width);
  const top = within(placement.pos.top, height || UNLAID.height, room.height);
  placement.pos = { left, top };
  Object.assign(panel.style, { left: `${left}px`, top: `${top}px`, right: 'auto', bottom: 'auto', transform: 'none' });
}

/**
 * What a panel speaks of may be too tall to be seen above it: then the panel stands beside it, where there is more room. One
 * that somebody has moved stays where it was put.
 */
export function standBeside(panel: HTMLElement, placement: Placement, place: Element | null): void {
  if (placement.pos) return;
  Object.assign(panel.style, { left: '', transform: '' });
  if (!place) return;
  const room = surfaceSize().width;
  const [own, spoken] = [boxOnSurface(panel), boxOnSurface(place)];
  const isCovered = own.left < spoken.right && own.right > spoken.left;
  if (!isCovered || spoken.height < own.top - 2 * MARGIN) return;
  const left = spoken.left > room - spoken.right ? spoken.left - own.width - MARGIN : spoken.right + MARGIN;
  if (left < MARGIN || left + own.width > room - MARGIN) return; // as wide as the window
  Object.assign(panel.style, { left: `${left}px`, transform: 'none' });
}

/** Makes a panel movable by its head and minimisable by the key in it. Called once after each build of the panel. */
export function makeDraggable(panel: HTMLElement, placement: Placement, { glyphs = ['▲', '▼'] }: FloatLook = {}): void {
  const head = panel.querySelector<HTMLElement>('.tp-head');
  if (!head) return;
  const key = panel.querySelector<HTMLElement>('.tp-min');
  const glyph = textOf(key);
  const title = attributeOf(key, 'title');
  const name = attributeOf(key, 'aria-label');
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
  const letGo = (): void => {
    grip = null;
    panel.classList.remove('dragging');
  };
  head.addEventListener('pointerdown', event => {
    if ((event.target as Element).closest('button')) return;
    const { x, y } = pointerOnSurface(event);
    const box = boxOnSurface(panel); // where it stands now, whatever put it there
    grip = { x: x - box.x, y: y - box.y };
    panel.classList.add('dragging');
    try {
      head.setPointerCapture(event.pointerId);
    } catch {
      // a pointer that is gone already moves nothing
    }
  });
  head.addEventListener('pointermove', follow);
  for (const end of ['pointerup', 'pointercancel', 'lostpointercapture'] as const) head.addEventListener(end, letGo);
}
