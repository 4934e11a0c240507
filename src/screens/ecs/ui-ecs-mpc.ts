/** The tab of the controller card: its 3D view, and keys that show each state of its status lamp. */
import { el } from '../kit/dom';
import { pointerOnSurface } from '../kit/surface';
import { lazyView } from './lazy-view';
import { ledTick, newLed } from './mpc-led';
import { type CameraPosition, connectOrbitInput } from './orbit-input';

declare global {
  interface Window {
    /** Draws the card's next frame after so many seconds, even if the tab is hidden. */
    __mpcFrame?(seconds: number): void;
  }
}

const MODES = [
  ['normal', '● NORMAL'],
  ['init', '● INIT'],
  ['error', '● ERROR'],
  ['2,2', '(2,2) APP DOWNLOAD'],
  ['2,3', '(2,3) RESET DIP'],
  ['4,2', '(4,2) ID-KEY ERROR'],
] as const;

const CAMERA_LIMITS = { phi: [0.2, 1.5], r: [1.6, 14] } as const;

/** Returns a function that draws the next frame. It takes the seconds since the last one. */
export function buildMpc3d(root: HTMLElement, pick: (key: string) => void): (seconds: number) => void {
  const host = root.querySelector<HTMLElement>('#ecs-mpc-wrap')!;
  const led = newLed();
  const eye: CameraPosition = { theta: 0.7, phi: 1, r: 5.2, cx: 0, cy: 0.3 };
  const canvas = el('canvas', { id: 'mpc-cvs' });
  const name = el('div', { id: 'mpc-lbl', class: 'hidden' });
  const stage = el('div', { class: 'e3d-stage' }, canvas, name);
  const keys = MODES.map(([mode, label]) => {
    const key = el('button', { class: 'btn', 'data-led': mode }, label);
    key.addEventListener('click', () => {
      Object.assign(led, { mode, t: 0 });
      pick('led');
    });
    return key;
  });
  host.append(stage, el('div', { class: 'btnrow' }, el('span', { class: 'dim' }, 'STATUS LED demo:'), ...keys));

  const scene = lazyView(stage, async () => (await import('./mpc-scene')).mpcScene(canvas));
  connectOrbitInput(canvas, eye, CAMERA_LIMITS, (clientX, clientY) => {
    const found = scene()?.pick(clientX, clientY);
    if (!found) return;
    pick(found);
    const { left, top } = canvas.getBoundingClientRect();
    const { x, y } = pointerOnSurface({ clientX: clientX - left, clientY: clientY - top } as MouseEvent);
    name.textContent = found.toUpperCase();
    name.style.transform = `translate(${x + 12}px, ${y - 10}px)`;
    name.classList.remove('hidden');
  });
  const frame = (seconds: number): void => {
    const colour = ledTick(led, seconds);
    scene()?.render(eye, colour);
  };
  window.__mpcFrame = frame;
  return frame;
}
