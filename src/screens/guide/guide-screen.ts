import './guide.css';
import type { Bilingual } from '../../base/language';
import { el, languageKeys, onLanguageChange } from '../kit/dom';
import type { Refresh } from '../kit/panel';
import type { UI } from '../shell/ui';
import type { GuideEntry } from './texts/guide';
import type { GuideSection } from './texts/main-engine-guide';

// biome-ignore format: the two languages stand under each other
const TEXT = {
  title: { en: '📘 OPERATING GUIDE — correct procedures for every machine', my: '📘 စက်မောင်းနှင်မှု လက်စွဲ — မှန်ကန်သော လုပ်ထုံးလုပ်နည်းများ' },
  tour: { en: '▶ RE-RUN APP TOUR', my: '▶ App ခရီးတို ပြန်ကြည့်ရန်' },
  note: {
    en: "Condensed from the ship's manuals. Tap a heading to expand.",
    my: 'သင်္ဘော manual များမှ အကျဉ်းချုပ်ထားသော လုပ်ထုံးလုပ်နည်းများပါ။ ခေါင်းစဉ်ကို နှိပ်ပြီး ဖွင့်ကြည့်ပါ။',
  },
} as const satisfies Record<string, Bilingual>;

/**
 * The operating guide, with correct procedures for every machine. Its sections are folded until a heading is clicked. The
 * texts are loaded when the screen is first shown.
 */
export function guideScreen(ui: UI, section: HTMLElement): Refresh {
  // For this run only. The language of the next start is set on the home screen.
  const speak = (lang: string): void => {
    ui.switchLanguage(lang);
    ui.tutor?.renderScreen();
  };
  const keys = el(
    'div',
    { class: 'btnrow' },
    languageKeys({ en: 'English', my: 'မြန်မာ' }, speak),
    el('button', { class: 'btn', id: 'guide-tour-btn' }, TEXT.tour),
    el('span', { class: 'quiet' }, TEXT.note),
  );
  const entries = el('div', { class: 'grid guide' });
  section.append(el('div', { class: 'panel' }, el('h2', {}, el('span', {}, TEXT.title)), keys), entries);

  let guide: readonly GuideEntry[] | undefined;
  const draw = (): void => {
    if (guide) entries.replaceChildren(...inTwoColumns(guide.map(entry => entryPanel(ui, entry))));
  };
  onLanguageChange(draw);
  let asked = false;
  return () => {
    if (asked) return;
    asked = true;
    void import('./texts/guide').then(({ GUIDE }) => {
      guide = GUIDE;
      draw();
    });
  };
}

/** Two columns. A panel stays in its column when a section unfolds. */
function inTwoColumns(panels: readonly HTMLElement[]): HTMLElement[] {
  return [0, 1].map(side => el('div', { class: 'column' }, ...panels.filter((_, i) => i % 2 === side)));
}

function entryPanel(ui: UI, { screen, title, sections }: GuideEntry): HTMLElement {
  const [pictogram, ...name] = (ui.navRowFor(screen)?.textContent ?? '').split(' ');
  const heading = el(
    'h2',
    {},
    el('span', { class: 'pict' }, `${pictogram} `),
    el('span', {}, title),
    el('small', {}, name.join(' ')),
  );
  return el('div', { class: 'panel' }, heading, ...sections.flatMap(foldedSection));
}

/** A heading that unfolds its list of steps, which is built when first needed. */
function foldedSection({ heading, steps }: GuideSection): HTMLElement[] {
  const arrow = el('i', {}, '▸ ');
  const key = el('button', { class: 'guide-head', 'aria-expanded': 'false' }, arrow, el('span', {}, heading));
  const list = el('ol', { class: 'hidden' });
  key.addEventListener('click', () => {
    if (!list.hasChildNodes()) list.append(...steps.map(step => el('li', {}, step)));
    const folded = list.classList.toggle('hidden');
    arrow.textContent = folded ? '▸ ' : '▾ ';
    key.setAttribute('aria-expanded', String(!folded));
  });
  return [key, list];
}
