import './home.css';
import { type Bilingual, type Language, language, translated } from '../../base/language';
import { classSwitch, el, writeText } from '../kit/dom';
import { type Domain, GROUP_LABEL, GROUP_ORDER, MODULE_DOMAIN, MODULE_GROUP, MODULES } from './modules';
import type { UI } from './ui';

// biome-ignore format: the two languages stand under each other
const TEXT = {
  language: { en: '🌐 Language', my: '🌐 ဘာသာစကား' },
  hint: { en: 'All lessons, tours and guides are fully available in Myanmar language', my: 'သင်ခန်းစာ၊ လမ်းညွှန်နဲ့ လက်စွဲအားလုံး မြန်မာလို ရနိုင်ပါတယ်' },
  newHere: { en: '📘 New here?', my: '📘 App အသစ်လား?' },
  intro: {
    en: 'Take the 2-minute tour, and find correct procedures for every machine in the Operating Guide.',
    my: '2 မိနစ် ခရီးတိုက app ကို လိုက်ပြပါတယ်၊ Operating Guide ထဲမှာ စက်တိုင်းရဲ့ မှန်ကန်တဲ့ လုပ်ထုံးလုပ်နည်းတွေ ရှိပါတယ်။',
  },
  tour: { en: '▶ TAKE THE TOUR', my: '▶ ခရီးတို စတင်ရန်' },
  guide: { en: '📘 OPERATING GUIDE', my: '📘 လက်စွဲဖတ်ရန်' },
  restart: { en: '⟳ RESTART SIMULATION', my: '⟳ SIMULATION ပြန်စရန်' },
  restartHint: { en: 'Whole plant back to normal seagoing state, all alarms cleared', my: 'Simulation အစမှ ပြန်စ — plant အားလုံး ပုံမှန်၊ alarm အားလုံးရှင်း' },
  choose: { en: 'Choose what to train on — master each machine alone, then combine everything', my: 'လေ့ကျင့်လိုသည့် module ကို ရွေးပါ — တစ်ခုချင်း သီးသန့်လေ့လာနိုင်ပြီး အသင့်ဖြစ်မှ ပေါင်းစည်းပါ' },
  enter: { en: 'ENTER ▸', my: 'ဝင်ရန် ▸' },
} as const satisfies Record<string, Bilingual>;

const DOMAINS: readonly { id: Domain; hero: string; title: Bilingual; note: Bilingual }[] = [
  {
    id: 'ecr',
    hero: 'full',
    title: { en: '🏭 ENGINE ROOM (ECR)', my: 'စက်ခန်း (ECR)' },
    note: {
      en: 'Machinery alarms only — bridge alarms never reach here.',
      my: 'စက်ပစ္စည်း alarm များသာ — bridge alarm များ ဒီကို မလာပါ။',
    },
  },
  {
    id: 'bridge',
    hero: 'brg',
    title: { en: '🧭 BRIDGE', my: 'Bridge (ပဲ့ကိုင်ခန်း)' },
    note: {
      en: 'Bridge alarms only — machinery alarms never reach here.',
      my: 'Bridge alarm များသာ — စက်ခန်း alarm များ ဒီကို မလာပါ။',
    },
  },
];

export const LANGUAGES: readonly (readonly [Language, string])[] = [
  ['en', 'English'],
  ['my', 'မြန်မာ'],
];

/**
 * The home screen: choice of language and training module, with the way to tour and guide. It is built once, so that the
 * focus is kept; the returned function marks the present language and module.
 */
export function homeScreen(ui: UI, section: HTMLElement): () => void {
  const languages = LANGUAGES.map(([code, name]) => {
    const key = el('button', { class: 'fo-vbtn', 'data-homelang': code, lang: code }, name);
    key.addEventListener('click', event => {
      event.stopPropagation();
      (ui.tutor ?? ui).setLang(code);
    });
    return { code, key, chosen: classSwitch(key, 'sel') };
  });
  const restart = el('button', { class: 'btn danger', id: 'home-restart-btn' }, TEXT.restart);
  section.append(
    el(
      'div',
      { class: 'panel home-bar' },
      el('b', {}, TEXT.language),
      el('span', { class: 'fo-viewtoggle' }, ...languages.map(({ key }) => key)),
      el('span', { class: 'quiet' }, TEXT.hint),
    ),
    introduction(restart),
  );
  const modules = el(
    'div',
    { class: 'panel home-modules' },
    el('h1', {}, 'Tarnwick'),
    el('p', { class: 'quiet' }, TEXT.choose),
  );
  section.append(modules);
  const cards = DOMAINS.flatMap(domain => domainCards(ui, modules, domain));
  return () => {
    restart.title = translated(TEXT.restartHint);
    for (const { code, chosen } of languages) chosen(code === language.now);
    for (const card of cards) card.mark(ui.module);
  };
}

function introduction(restart: HTMLElement): HTMLElement {
  restart.addEventListener('click', event => {
    event.stopPropagation();
    document.getElementById('btn-restart')?.click();
  });
  return el(
    'div',
    { class: 'panel home-intro' },
    el('div', {}, el('b', {}, TEXT.newHere), el('p', { class: 'quiet' }, TEXT.intro)),
    el('button', { class: 'btn primary', id: 'home-tour-btn' }, TEXT.tour),
    el('button', { class: 'btn', id: 'home-guide-btn' }, TEXT.guide),
    restart,
  );
}

interface Card {
  mark(active: string): void;
}

function domainCards(ui: UI, host: Element, { id: domain, hero, title, note }: (typeof DOMAINS)[number]): Card[] {
  const ids = Object.keys(MODULES).filter(id => MODULE_DOMAIN[id] === domain && id !== hero);
  const cards: Card[] = [];
  const cardGrid = (shown: readonly string[]): HTMLElement => {
    const frame = el('div', { class: 'mod-grid' });
    for (const id of shown) cards.push(moduleCard(ui, frame, id, id === hero));
    return frame;
  };
  host.append(el('h2', {}, title), el('p', { class: 'quiet' }, note), cardGrid([hero]));
  if (domain === 'bridge') host.append(cardGrid(ids));
  else {
    for (const family of GROUP_ORDER) {
      const members = ids.filter(id => (MODULE_GROUP[id] ?? 'more') === family);
      if (members.length) host.append(el('h3', {}, GROUP_LABEL[family]), cardGrid(members));
    }
  }
  return cards;
}

function moduleCard(ui: UI, host: Element, id: string, hero: boolean): Card {
  const { en, my, descEn, descMy, icon } = MODULES[id];
  const key = el('button', { class: 'btn', 'aria-describedby': `module-${id}` });
  const card = el(
    'div',
    { class: hero ? 'mod-card hero' : 'mod-card', 'data-module': id },
    el('span', { class: 'pict' }, icon),
    el('b', { id: `module-${id}` }, { en, my }),
    el('p', {}, { en: descEn, my: descMy }),
    key,
  );
  card.addEventListener('click', () => ui.applyModule(id));
  host.append(card);
  const chosen = classSwitch(card, 'sel');
  const lit = classSwitch(key, 'primary');
  let last: boolean | undefined;
  return {
    mark(active) {
      const now = active === id;
      if (now === last) return;
      last = now;
      chosen(now);
      lit(now);
      writeText(key, now ? { en: '✓ ACTIVE', my: '✓ ACTIVE' } : TEXT.enter);
    },
  };
}
