/** What the cards of the 6.6 kV switchboard room say. */
import { type Bus, HV_DATA, type PanelDef } from '../../plant/hv/hv-tables';

export interface Words {
  readonly en: string;
  readonly my: string;
}

const DOOR =
  'the LV compartment: protection relay, meters, indicating lamps and selector switches. Every needle on this door is reading the plant, not a picture of one.';

/** By what a cubicle feeds or is fed by. */
export const CUBICLES: Readonly<Record<PanelDef['type'], Words>> = {
  gen: {
    en: DOOR,
    my: 'diesel generator က ဒီကနေ board ပေါ် တက်ပါတယ်။ meter၊ relay နဲ့ lamp တွေက အပေါ်တံခါးမှာ ရှိပြီး breaker truck က အလယ်တံခါးနောက်မှာပါ။',
  },
  tr: {
    en: DOOR,
    my: '6600 V ကနေ 440 V ချပေးတဲ့ main transformer ကို ဒီကနေ ပို့ပါတယ်။ control ဗို့အား ပြတ်ရင် trip ဖြစ်ပြီး bus မှာ ဓာတ်အားရှိမှ CLOSE လုပ်လို့ ရပါတယ်။',
  },
  feed: {
    en: DOOR,
    my: 'ဝန်ကြီးတစ်ခုကို 6.6 kV bus ကနေ တိုက်ရိုက် ပို့ပေးပါတယ်။',
  },
  tie: {
    en: DOOR,
    my: 'bus No.1 နဲ့ bus No.2 ကြားက breaker ပါ။ နှစ်ဖက်လုံး ဓာတ်အားရှိရင် phase ကိုက်မှ CLOSE ဖြစ်ပါတယ်။',
  },
  riser: {
    en: 'a bolted link and no breaker: nothing here is racked or earthed. Volts and frequency of the running bus stand beside those of the incoming set; synchroscope and dark lamps are on the door below. All of it rests until a set is paralleled.',
    my: 'breaker မဟုတ်ဘဲ bolt နဲ့ ဆက်ထားတဲ့ link ပါ။ ဒီမှာ rack လုပ်စရာ၊ earth ချစရာ မရှိပါဘူး။ synchronising meter တွေ ဒီမှာ ရှိပါတယ်။',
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
  en: `The socket of the racking crank: ${HV_DATA.crankTurns} turns between SERVICE and TEST, with the door shut. A shutter lies across it while an interlock bars the crank. Click to rack OUT when the truck is in, IN when it is out.`,
  my: `racking crank ထည့်တဲ့ အပေါက်ပါ။ SERVICE နဲ့ TEST ကြား ${HV_DATA.crankTurns} ပတ် လှည့်ရပြီး တံခါး ပိတ်ထားရပါမယ်။ interlock တားထားရင် shutter ပိတ်နေပါတယ်။`,
};
export const earthing = (no: number): Words => ({
  en: `Panel ${no} SMALT cable earthing switch — it refuses to close on a live cable, and the truck cannot be racked in while it is closed.`,
  my: 'ဒီ cubicle ရဲ့ cable တွေကို earth ချပါတယ်။ cable မှာ ဓာတ်အားရှိရင် မရပါဘူး။ CLOSE ဖြစ်နေတုန်း truck ကို ပြန်သွင်းလို့ မရပါဘူး။',
});
export const SYNCHRONISING: Words = {
  en: 'The synchroscope and its two dark lamps: both lamps go out as the pointer passes twelve o’clock. They rest while no set is brought in.',
  my: 'synchroscope နဲ့ dark lamp နှစ်လုံးပါ။ လက်တံ 12 နာရီ ရောက်ချိန်မှာ lamp နှစ်လုံးလုံး မှိတ်ပါတယ်။ စက်မတင်တဲ့အချိန် ရပ်နေပါတယ်။',
};
export const busWords = (bus: Bus): Words => ({
  en: `The 6.6 kV No.${bus} busbar — 100×8t tin-coated copper, 1250 A continuous, 25 kA for 1 s (63 kA peak). Phase colours R (red) / S (white) / T (black).`,
  my: 'သံဖြူသုတ်ထားတဲ့ ကြေးနီ 100×8 mm၊ 1250 A၊ 25 kA ကို 1 စက္ကန့် ခံပါတယ်။ ဓာတ်အားရှိလား၊ earth ချထားလား ဆိုတာ cubicle တွေအပေါ်က အစင်းတွေမှာ ကြည့်ပါ။',
});
export const EARTHING_TRUCK: Words = {
  en: 'The earthing truck and its cabinet. The STB key freed by the exchange box unlocks this cabinet; the truck is then wheeled to the cubicle whose bolt coding accepts it and closed, which is what actually earths the bus. Click to take / return the STB key.',
  my: 'earthing truck ကို breaker နေရာမှာ ထည့်ပြီး bus တစ်ခုလုံးကို earth ချပါတယ်။ exchange box က ထွက်လာတဲ့ STB key နဲ့ ဖွင့်ရပါတယ်။',
};
export const upsWords = (no: number): Words => ({
  en: `DC110V No.${no} uninterruptible power system for the H/V switchboard — the 110 V DC that charges every closing-spring motor, holds every undervoltage release and powers every protection relay on this board. Its charger is fed from the 440 V main switchboard; the battery carries it when that supply is lost.`,
  my: 'relay၊ release နဲ့ closing spring တွေအတွက် 110 V DC ပေးပါတယ်။ charger က 440 V နဲ့ အလုပ်လုပ်ပြီး 440 V ပြတ်ရင် battery က ဆက်ပေးပါတယ်။',
});
