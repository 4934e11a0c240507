/** The bar over a live stage: the switch between the running plant and a practice copy, and the copy's RESET. */
import type { Bilingual } from '../../base/language';
import { makeElement } from '../element';
import { liveLinkOn, setLiveLink } from '../ship-source';
import { LINK_HINTS, LINK_TEXTS, RESET } from './chrome-texts';
import { makeImmersive } from './immersive';

export interface LinkControls {
  /** Explains the two modes on stages where nothing can be operated, instead of the usual texts. */
  readonly says?: Readonly<Record<'live' | 'sandbox', Bilingual>>;
  /** Mounts the scene again, so that it comes back in the mode just chosen. */
  relink?(): void;
  reset?(): void;
}
interface LinkBar {
  ctrl: LinkControls;
  refresh(): void;
}

const bars = new WeakMap<Element, LinkBar>();

/** Adds the bar to a stage. Further calls replace its controls. */
export function attach3dChrome(stage: HTMLElement | null, ctrl?: LinkControls): LinkBar | null {
  if (!stage) return null;
  makeImmersive(stage);
  const bar = bars.get(stage) ?? build(stage);
  if (ctrl) bar.ctrl = ctrl;
  bar.refresh();
  return bar;
}

function build(stage: HTMLElement): LinkBar {
  const header = stage.querySelector<HTMLElement>(':scope > .s3d-studyhdr') ?? makeElement('div', 's3d-studyhdr');
  const link = makeElement('button', 's3d-link');
  const reset = makeElement('button', 's3d-reset', RESET.label);
  reset.title = RESET.hint;
  const badge = makeElement('span', 's3d-badge');
  const en = makeElement('span');
  const my = makeElement('span', 'mytext');
  const row = makeElement('div', 's3d-chrome-row', link, reset, badge);
  stage.prepend(makeElement('div', 's3d-chrome', row, makeElement('div', 's3d-chrome-say', en, my)), header);

  const bar: LinkBar = {
    ctrl: {},
    refresh() {
      const live = liveLinkOn();
      const mode = live ? 'live' : 'sandbox';
      const texts = LINK_TEXTS[mode];
      const says = bar.ctrl.says?.[mode] ?? texts;
      link.textContent = `LIVE PLANT LINK: ${live ? 'ON' : 'OFF'}`;
      link.title = LINK_HINTS[live ? 'on' : 'off'];
      link.setAttribute('aria-pressed', String(live));
      for (const element of [link, badge, header]) element.classList.toggle('live', live);
      badge.textContent = texts.badge;
      reset.classList.toggle('hidden', live);
      en.textContent = says.en;
      my.textContent = says.my;
      header.replaceChildren(texts.hdr, ' ', makeElement('span', 'mytext', texts.hdrMy));
    },
  };
  link.addEventListener('click', () => {
    setLiveLink(!liveLinkOn());
    bar.refresh();
    bar.ctrl.relink?.();
  });
  reset.addEventListener('click', () => bar.ctrl.reset?.());
  bars.set(stage, bar);
  return bar;
}
