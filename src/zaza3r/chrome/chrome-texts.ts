/** Texts of the controls over a 3D stage. */
import type { Bilingual } from '../../base/language';

interface LinkTexts {
  readonly badge: string;
  readonly hdr: string;
  readonly hdrMy: string;
  readonly en: string;
  readonly my: string;
}

export const LINK_TEXTS: Readonly<Record<'sandbox' | 'live', LinkTexts>> = {
  sandbox: {
    badge: 'SANDBOX',
    hdr: '3D PRACTICE COPY (not the live plant)',
    hdrMy: '3D လေ့ကျင့်ရန် မိတ္တူ (တကယ့်စက် မဟုတ်ပါ)',
    en: 'Practice copy — what you click stays in this 3D view and never touches the live plant.',
    my: 'လေ့ကျင့်ရန် မိတ္တူ — နှိပ်လိုက်သမျှ ဤ 3D မြင်ကွင်းအတွင်း၌သာ၊ တကယ့်စက်ကို လုံးဝ မထိပါ။',
  },
  live: {
    badge: 'LIVE',
    hdr: '3D LIVE VIEW — mirrors the running plant',
    hdrMy: '3D တိုက်ရိုက် မြင်ကွင်း — တကယ့်စက်အတိုင်း',
    en: 'Live plant link ON — this 3D view mirrors the plant, and clicks drive it, exactly like the 2D mimic.',
    my: 'တကယ့်စက်နှင့် ချိတ်ဆက်ထား — ဤ 3D သည် တကယ့်စက်အတိုင်း ပြပြီး၊ နှိပ်မှုတိုင်း 2D ပုံစံအတိုင်း တိုက်ရိုက် သက်ရောက်ပါတယ်။',
  },
};
/** Tooltips of the link switch, by whether the link is on now. */
export const LINK_HINTS = {
  on: 'Turn OFF to practise on a copy — clicks will stop reaching the plant / လေ့ကျင့်ရန် မိတ္တူသို့ ပြောင်းရန် ပိတ်ပါ',
  off: 'Turn ON to mirror the running plant, exactly like the 2D screen / တကယ့်စက်အတိုင်း ပြရန် ဖွင့်ပါ',
};
export const RESET = { label: '↺ RESET', hint: 'Restore the practice copy / မိတ္တူကို ပြန်စ' };

interface Pill {
  readonly symbol: string;
  readonly label: Bilingual;
  readonly hint: string;
}
const pill = (symbol: string, label: Bilingual, hint: string): Pill => ({ symbol, label, hint });
export const PILLS = {
  fullScreen: {
    on: pill('✕', { en: 'EXIT', my: 'ထွက်ရန်' }, 'Back to the normal screen / ပုံမှန် မြင်ကွင်းသို့ ပြန်ရန်'),
    off: pill(
      '⛶',
      { en: 'FULL SCREEN', my: 'မျက်နှာပြင်အပြည့်' },
      'Fill the whole screen with this 3D / ဤ 3D ကို မျက်နှာပြင် အပြည့် ကြည့်ရန်',
    ),
  },
  fold: {
    on: pill('☰', { en: 'CONTROLS', my: 'ခလုတ်များ' }, 'Show the 3D controls and captions / ခလုတ်နှင့် စာတန်းများ ပြရန်'),
    off: pill('▾', { en: 'HIDE', my: 'ဖျောက်ရန်' }, 'Hide everything over the picture / ပုံပေါ်က အရာအားလုံး ဖျောက်ရန်'),
  },
};

export const PARTS_TAB = { en: 'PARTS', my: 'အစိတ်အပိုင်း' };
export const PART_GROUPS = [
  { kind: 'pump', en: 'Pumps & machines', my: 'ပန့်/စက်များ' },
  { kind: 'tank', en: 'Tanks', my: 'တင့်ခ်များ' },
  { kind: 'valve', en: 'Valves', my: 'ဗားလ်များ' },
  { kind: 'gauge', en: 'Gauges', my: 'တိုင်းကိရိယာ' },
  { kind: 'other', en: 'Other', my: 'အခြား' },
] as const;
export type PartKind = (typeof PART_GROUPS)[number]['kind'];
