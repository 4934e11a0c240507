/** Full screen for a 3D stage, and the button that hides everything over the picture. */

import { makeElement, STAGE_SELECTOR, withBurmese } from '../element';
import { getEngine, IS_MOBILE, MOUNTED_EVENT } from '../render-engine';
import { PILLS } from './chrome-texts';

interface Immersive {
  enter(): void;
  exit(): void;
  active(): boolean;
}

const IMMERSIVE = 's3d-imm';
const FOLDED = 's3d-collapsed';
const ROOT = 's3d-imm-on';
const stages = new WeakMap<Element, Immersive>();

/** True on a phone, in a browser or in the program's own app. */
const touchSmall = (): boolean =>
  (IS_MOBILE || navigator.userAgent.includes('QVEAndroid')) && matchMedia('(pointer: coarse)').matches;

/** Tells the engine, now and once the page is laid out, and all listeners of `resize` that the stage has another size. */
function kickResize(): void {
  const engine = getEngine();
  engine?.request();
  requestAnimationFrame(() => engine?.request());
  dispatchEvent(new Event('resize'));
}

export function makeImmersive(stage: HTMLElement | null, { auto = true } = {}): Immersive | null {
  if (!stage) return null;
  const known = stages.get(stage);
  if (known) return known;

  const full = makeElement('button', 's3d-pill s3d-full');
  const fold = makeElement('button', 's3d-pill s3d-fold');
  stage.append(full, fold);
  const has = (name: string) => stage.classList.contains(name);
  const changed = (): void => {
    paint(full, PILLS.fullScreen[has(IMMERSIVE) ? 'on' : 'off']);
    paint(fold, PILLS.fold[has(FOLDED) ? 'on' : 'off']);
    kickResize();
  };
  const immersive: Immersive = {
    active: () => has(IMMERSIVE),
    enter() {
      if (has(IMMERSIVE)) return;
      stage.classList.add(IMMERSIVE);
      stage.classList.toggle(FOLDED, touchSmall()); // on a phone the picture comes first
      document.documentElement.classList.add(ROOT);
      changed();
    },
    exit() {
      if (!has(IMMERSIVE)) return;
      stage.classList.remove(IMMERSIVE, FOLDED);
      document.documentElement.classList.remove(ROOT);
      stage.scrollIntoView({ block: 'nearest' }); // the page underneath may have scrolled in the meantime
      changed();
    },
  };
  full.addEventListener('click', () => (immersive.active() ? immersive.exit() : immersive.enter()));
  fold.addEventListener('click', () => {
    stage.classList.toggle(FOLDED);
    changed();
  });
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') immersive.exit();
  });
  if (auto) followScreen(stage, immersive);
  stages.set(stage, immersive);
  changed();
  return immersive;
}

function paint(pill: HTMLElement, { symbol, label, hint }: (typeof PILLS)['fold']['on']): void {
  pill.replaceChildren(makeElement('span', 'pict', `${symbol} `), makeElement('span', '', ...withBurmese(label)));
  pill.title = hint;
}

/** Leaves full screen when the stage is hidden. On a small touch screen, enters it once each time the stage is shown. */
function followScreen(stage: HTMLElement, immersive: Immersive): void {
  let done = false;
  const sync = (): void => {
    if (stage.getClientRects().length === 0) {
      done = false;
      immersive.exit();
    } else if (!done && touchSmall() && !immersive.active()) {
      done = true;
      immersive.enter();
    }
  };
  const watch = new MutationObserver(sync);
  for (const element of [stage, stage.closest('[id^="screen-"]')]) {
    if (element) watch.observe(element, { attributeFilter: ['class', 'style'] });
  }
  sync();
}

/** Every stage gets these controls with its first picture, whatever else its screen adds. */
document.addEventListener(MOUNTED_EVENT, ({ target }) => {
  makeImmersive((target as Element).closest<HTMLElement>(STAGE_SELECTOR));
});
