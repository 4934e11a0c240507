/** What the cards of the 6.6 kV switchboard room say. */
import { HV_DATA, type PanelDef } from '../../plant/hv/hv-tables';

export interface Words {
  readonly en: string;
  readonly my: string;
}

/** By what a cubicle feeds or is fed by. */
export const CUBICLES: Readonly<Record<PanelDef['type'], Words>> = {
  gen: {
    en: 'Here a diesel generator comes onto the board. Its meters, its relay and its lamps stand on the upper door, the breaker on its truck behind the middle one.',
    my: 'diesel generator က ဒီကနေ board ပေါ် တက်ပါတယ်။ meter၊ relay နဲ့ lamp တွေက အပေါ်တံခါးမှာ ရှိပြီး breaker truck က အလယ်တံခါးနောက်မှာပါ။',
  },
  tr: {
    en: 'Feeds a main transformer, 6600 to 440 V. Dead control voltage trips it, and it closes only from a live bus.',
    my: '6600 V ကနေ 440 V ချပေးတဲ့ main transformer ကို ဒီကနေ ပို့ပါတယ်။ control ဗို့အား ပြတ်ရင် trip ဖြစ်ပြီး bus မှာ လျှပ်စစ်ရှိမှ CLOSE လုပ်လို့ ရပါတယ်။',
  },
  feed: {
    en: 'Feeds one large consumer straight from the 6.6 kV bus.',
    my: 'ဝန်ကြီးတစ်ခုကို 6.6 kV bus ကနေ တိုက်ရိုက် ပို့ပေးပါတယ်။',
  },
  tie: {
    en: 'The breaker between bus No.1 and bus No.2. With both alive it closes only in step.',
    my: 'bus No.1 နဲ့ bus No.2 ကြားက breaker ပါ။ နှစ်ဖက်လုံး လျှပ်စစ်ရှိရင် phase ကိုက်မှ CLOSE ဖြစ်ပါတယ်။',
  },
  riser: {
    en: 'A bolted link and no breaker: nothing here is racked or earthed. It bears the synchronising instruments.',
    my: 'breaker မဟုတ်ဘဲ bolt နဲ့ ဆက်ထားတဲ့ link ပါ။ ဒီမှာ rack လုပ်စရာ၊ earth လုပ်စရာ မရှိပါဘူး။ synchronising meter တွေ ဒီမှာ ရှိပါတယ်။',
  },
};

export const OPEN_CB: Words = {
  en: 'The red push-button O trips the breaker by hand, without control power and without unloading the set first.',
  my: 'အနီရောင် O ခလုတ်က breaker ကို လက်နဲ့ တိုက်ရိုက် trip လုပ်ပါတယ်။ control ဗို့အား မလိုပါဘူး၊ ဝန်ကိုလည်း အရင် မလျှော့ပေးပါဘူး။',
};
export const TRIPS_AT_ONCE: Words = {
  en: 'It trips at once, and its load falls on what is left.',
  my: 'ချက်ချင်း trip ဖြစ်ပြီး ကျန်တဲ့စက်တွေ ဝန်ပိုယူရပါမယ်။',
};
export const RACK: Words = {
  en: `The socket of the racking crank: ${HV_DATA.crankTurns} turns between SERVICE and TEST, with the door shut. A shutter lies across it while an interlock bars the crank.`,
  my: `racking crank ထည့်တဲ့ အပေါက်ပါ။ SERVICE နဲ့ TEST ကြား ${HV_DATA.crankTurns} ပတ် လှည့်ရပြီး တံခါး ပိတ်ထားရပါမယ်။ interlock တားထားရင် shutter ပိတ်နေပါတယ်။`,
};
export const EARTHING: Words = {
  en: 'Earths the cables of this cubicle. It refuses a live cable, and while it is closed the truck cannot be racked in.',
  my: 'ဒီ cubicle ရဲ့ cable တွေကို earth လုပ်ပါတယ်။ cable မှာ လျှပ်စစ်ရှိရင် မရပါဘူး။ CLOSE ဖြစ်နေတုန်း truck ကို ပြန်သွင်းလို့ မရပါဘူး။',
};
export const SYNCHRONISING: Words = {
  en: 'The synchroscope and its two dark lamps: both lamps go out as the pointer passes twelve o’clock. They rest while no set is brought in.',
  my: 'synchroscope နဲ့ dark lamp နှစ်လုံးပါ။ လက်တံ 12 နာရီ ရောက်ချိန်မှာ lamp နှစ်လုံးလုံး မှိတ်ပါတယ်။ စက်မတင်တဲ့အချိန် ရပ်နေပါတယ်။',
};
export const BUS: Words = {
  en: 'Tin-coated copper, 100×8 mm, 1250 A; 25 kA for 1 s. The stripes over the cubicles show whether it is alive or earthed.',
  my: 'သံဖြူသုတ်ထားတဲ့ ကြေးနီ 100×8 mm၊ 1250 A၊ 25 kA ကို 1 စက္ကန့် ခံပါတယ်။ လျှပ်စစ်ရှိလား၊ earth လုပ်ထားလား ဆိုတာ cubicle တွေအပေါ်က အစင်းတွေမှာ ကြည့်ပါ။',
};
export const EARTHING_TRUCK: Words = {
  en: 'The earthing truck takes a breaker’s place and earths the whole bus. The STB key that the exchange box sets free unlocks it.',
  my: 'earthing truck ကို breaker နေရာမှာ ထည့်ပြီး bus တစ်ခုလုံးကို earth လုပ်ပါတယ်။ exchange box က ထွက်လာတဲ့ STB key နဲ့ ဖွင့်ရပါတယ်။',
};
export const UPS_TEXT: Words = {
  en: '110 V DC for the relays, the releases and the closing springs. Its charger lives on 440 V; without that the battery carries the board.',
  my: 'relay၊ release နဲ့ closing spring တွေအတွက် 110 V DC ပေးပါတယ်။ charger က 440 V နဲ့ အလုပ်လုပ်ပြီး 440 V ပြတ်ရင် battery က ဆက်ပေးပါတယ်။',
};
