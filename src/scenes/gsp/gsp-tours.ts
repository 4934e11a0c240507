/** Three guided tours along the board. They never operate the plant. */
import type { TourStep, Tours } from '../../zaza3r/live/live-spec';

/** A step; `dist` is the camera's distance. */
const step = (tag: string, dist: number, ms: number, words: Pick<TourStep, 'en' | 'my' | 'cap' | 'say'>): TourStep => ({
  tag,
  th: 0.1,
  ph: 1.36,
  dist,
  ms,
  ...words,
});

export const GSP_TOURS: Tours = {
  title: '440 V LV MAIN SWITCHBOARD — one continuous line-up, GSP sections included',
  sub: 'A.1–A.7 No.1 GSP · B feeders · C incomer · D bus-tie & ESBD · E incomer · F feeders · G.1–G.6 No.2 GSP · H AC220V — press the GREEN START or RED STOP pushbutton on a door to operate that machine, turn the knob beside them for AUTO ↔ MANU',
  ready: {
    en: 'Ready · tap a door for its card, and press the START or STOP pushbutton on it to operate the machine — it calls the real starter, the same one the mimic screens call',
    my: 'အသင့် · တံခါးကို နှိပ်ပြီး START/STOP ခလုတ်ကို နှိပ်ပါ — တကယ့် starter ကို ခေါ်ပါသည်',
  },
  noun: { en: 'cubicle door', my: 'တံခါးတစ်ချပ်' },
  speed: false,
  list: [
    {
      id: 'board',
      label: 'ONE BOARD',
      title: 'ONE BOARD, END TO END',
      steps: [
        step('LV MAIN SWITCHBOARD', 12, 8000, {
          en: 'Twenty-three sections, bolted together: one board on one set of bus bars.',
          my: 'အပိုင်း 23 ခုကို ဆက်ထားတဲ့ board တစ်ခုတည်းပါ။ bus bar လည်း တစ်ဆက်တည်းပါ။',
          cap: 'One board',
          say: 'Twenty three sections, bolted together. It is one board, on one set of bus bars.',
        }),
        step('A.1–A.7 No.1 GROUP STARTER PANEL', 4.6, 8000, {
          en: 'At the left end stand the No.1 starters. Each door is one machine.',
          my: 'ဘယ်ဘက်အစွန်းမှာ No.1 starter တွေပါ။ တံခါးတစ်ချပ်က စက်တစ်လုံးပါ။',
          cap: 'The No.1 starters',
          say: 'At the left end stand the number one starters. Each door is one machine.',
        }),
        step('B.1 No.1 AC440V FEEDER PANEL', 2.6, 8000, {
          en: 'Feeder breakers send 440 V to fans, blowers and the galley.',
          my: 'feeder breaker တွေက fan၊ blower၊ galley တွေကို 440 V ပေးပါတယ်။',
          cap: 'Feeders',
          say: 'Feeder breakers send four hundred and forty volts to fans, blowers and the galley.',
        }),
        step('C ACB1', 2.6, 8000, {
          en: 'Here the No.1 transformer comes in. Red means closed, green means open.',
          my: 'No.1 transformer က ဒီမှာ ဝင်ပါတယ်။ အနီက CLOSE၊ အစိမ်းက OPEN ပါ။',
          cap: 'The No.1 incomer',
          say: 'Here the number one transformer comes in. On a breaker, red means closed, and green means open.',
        }),
        step('G.1–G.6 + o/c No.2 GROUP STARTER PANEL', 4.6, 8000, {
          en: 'The No.2 starters mirror the No.1 side, so that one bus can keep the ship running.',
          my: 'No.2 ဘက်မှာလည်း အလုပ်တူတဲ့ စက်တွေ ရှိလို့ bus တစ်ခု ဓာတ်အား ပြတ်ရင် ကျန်တဲ့ bus နဲ့ ဆက်မောင်းလို့ ရပါတယ်။',
          cap: 'The No.2 starters',
          say: 'The number two starters mirror the number one side, so that one bus can keep the ship running.',
        }),
      ],
    },
    {
      id: 'bus',
      label: 'THE BUS SPLIT',
      steps: [
        step('C ACB1', 2.6, 7000, {
          en: 'The No.1 transformer feeds bus A, to the left.',
          my: 'No.1 transformer က ဘယ်ဘက်က bus A ကို ကျွေးပါတယ်။',
          cap: 'Bus A',
          say: 'The number one transformer feeds bus A, to the left.',
        }),
        step('E ACB2', 2.6, 7000, {
          en: 'The No.2 transformer can feed bus B, to the right. While its breaker is open, the bus-tie does it.',
          my: 'No.2 transformer က ညာဘက်က bus B ကို ကျွေးနိုင်ပါတယ်။ သူ့ breaker OPEN ဖြစ်နေရင် bus-tie က ကျွေးပါတယ်။',
          cap: 'Bus B',
          say: 'The number two transformer can feed bus B, to the right. While its breaker is open, the bus tie does it.',
        }),
        step('D.1 LBT', 2.6, 9000, {
          en: 'The bus-tie joins them when one transformer is out. With both incomers closed it stays open.',
          my: 'transformer တစ်လုံး မရှိရင် bus-tie က bus နှစ်ခုကို ဆက်ပေးပါတယ်။ incomer နှစ်ခုလုံး CLOSE ဖြစ်နေရင် bus-tie က OPEN ဖြစ်နေရပါမယ်။',
          cap: 'The bus-tie',
          say: 'The bus tie joins them when one transformer is out. With both incomers closed, it stays open.',
        }),
        step('D.2 EB1', 2.6, 8000, {
          en: 'The emergency switchboard hangs on bus A. When this feed fails, its own generator starts.',
          my: 'emergency switchboard က bus A ကနေ ဓာတ်အား ယူပါတယ်။ အဲဒါ ပြတ်ရင် emergency generator သူ့ဘာသာ လည်လာပါတယ်။',
          cap: 'The emergency feed',
          say: 'The emergency switchboard hangs on bus A. When this feed fails, its own generator starts.',
        }),
      ],
    },
    {
      id: 'trip',
      label: 'WHEN IT TRIPS',
      title: 'WHEN A STARTER TRIPS',
      steps: [
        step('1 No.1 MAIN L.O PUMP', 1.3, 8000, {
          en: 'Too much current for too long, and the OCR opens the contactor. Then this band is red and the STOP lamp bright.',
          my: 'လျှပ်စီး များနေတာ ကြာရင် OCR က contactor ကို OPEN လုပ်ပါတယ်။ အဲဒီအခါ ဒီ band နီပြီး STOP lamp လင်းနေပါတယ်။',
          cap: 'The trip',
          say: 'Too much current for too long, and the relay opens the contactor. Then this band is red, and the stop lamp is bright.',
        }),
        step('SELECTOR 21 No.2 MAIN L.O PUMP', 0.9, 8000, {
          en: 'With its selector on AUTO, the stand-by pump cuts in by itself. On MANU it stays where it is.',
          my: 'standby pump ရဲ့ selector က AUTO ဆိုရင် သူ့ဘာသာ ဝင်လာပါတယ်။ MANU ဆိုရင် မဝင်ပါဘူး။',
          cap: 'The stand-by pump',
          say: 'With its selector on auto, the stand by pump cuts in by itself. On manual it stays where it is.',
        }),
        step('RESET 1 No.1 MAIN L.O PUMP', 0.9, 9000, {
          en: 'Find the cause first: a seized pump, a lost phase, a hot motor. When everybody is away from the pump, press the band to reset the relay.',
          my: 'ဘာကြောင့်လဲ အရင် ရှာပါ — pump ကပ်နေတာ၊ phase တစ်ခု ပြတ်နေတာ၊ motor ပူနေတာ ဖြစ်နိုင်ပါတယ်။ pump နားမှာ လူမရှိမှ band ကို နှိပ်ပြီး RESET လုပ်ပါ။',
          cap: 'Find the cause, then reset',
          say: 'Find the cause first. A seized pump, a lost phase, a hot motor. When everybody is away from the pump, press the band to reset the relay.',
        }),
        step('START 1 No.1 MAIN L.O PUMP', 0.9, 8000, {
          en: 'START again, and watch the ammeter: it must fall back out of the red.',
          my: 'START ပြန်လုပ်ပြီး ammeter ကို ကြည့်ပါ။ လက်တံက အနီထဲကနေ ပြန်ထွက်ရပါမယ်။',
          cap: 'Start and watch',
          say: 'Start again, and watch the ammeter. It must fall back out of the red.',
        }),
      ],
    },
  ],
};
