/** Card texts of the 6.6 kV switchboard room. */
import { type Bus, HV_DATA, type PanelDef } from '../../plant/hv/hv-tables';

interface Words {
  readonly en: string;
  readonly my: string;
}

const RELAY_DOOR: Words = {
  en: 'the LV compartment: protection relay, meters, indicating lamps and selector switches. Every needle on this door is reading the plant, not a picture of one.',
  my: 'ဒါက LV compartment ပါ။ protection relay၊ meter၊ lamp နဲ့ selector switch တွေ ရှိပါတယ်။ ဒီတံခါးပေါ်က လက်တံတိုင်းက board ရဲ့ တကယ့်တန်ဖိုးကို ပြနေပါတယ်။',
};

export const CUBICLE_TEXTS: Readonly<Record<PanelDef['type'], Words>> = {
  gen: RELAY_DOOR,
  tr: RELAY_DOOR,
  feed: RELAY_DOOR,
  tie: RELAY_DOOR,
  riser: {
    en: 'a bolted link and no breaker: nothing here is racked or earthed. Volts and frequency of the running bus stand beside those of the incoming set; synchroscope and dark lamps are on the door below. All of it rests until a set is paralleled.',
    my: 'bolt နဲ့ ဆက်ထားတဲ့ link ပါ၊ breaker မပါပါဘူး။ ဒီမှာ rack လုပ်စရာ၊ earth ချစရာ မရှိပါဘူး။ မောင်းနေတဲ့ bus ရဲ့ ဗို့အားနဲ့ ကြိမ်နှုန်း ဘေးမှာ တင်မယ့်စက်ရဲ့ ဗို့အားနဲ့ ကြိမ်နှုန်းကို ပြပါတယ်။ synchroscope နဲ့ dark lamp တွေက အောက်တံခါးမှာပါ။ စက်တစ်လုံး မတင်မချင်း အားလုံး ရပ်နေပါတယ်။',
  },
};

export const OPEN_BREAKER_TEXT: Words = {
  en: 'Push-button 1: the square red head, sunk in its bezel under a hinged flap that is lifted first. It is no mushroom head, that would be an emergency stop. It trips the breaker the instant it is pressed, without control power, without unloading the set first and without waiting for another one: the load steps onto what is left, and the last breaker on a bus blacks it out. More often it is held pressed while position selector 2 is moved, so that nobody racks a closed breaker. One padlock fits the flap. The breaker’s own I and O buttons are behind the door, within reach only with the truck at TEST.',
  my: 'push-button 1 ပါ။ bezel ထဲ မြုပ်ထားတဲ့ အနီရောင် လေးထောင့်ခလုတ်ပါ၊ အပေါ်က flap ကို အရင် လှန်ရပါတယ်။ mushroom head မဟုတ်ပါဘူး၊ အဲဒါက emergency stop ပါ။ နှိပ်လိုက်တာနဲ့ breaker ချက်ချင်း trip ဖြစ်ပါတယ်။ control ဗို့အား မလိုပါဘူး၊ ဝန်ကို အရင် မလျှော့ပေးပါဘူး၊ တခြားစက်ကိုလည်း မစောင့်ပါဘူး။ ဝန်အားလုံး ကျန်တဲ့စက်ပေါ် ကျပြီး bus ရဲ့ နောက်ဆုံး breaker ဆိုရင် blackout ဖြစ်ပါတယ်။ ပိုသုံးတာက position selector 2 ကို ရွှေ့ချိန်မှာပါ။ ဒီခလုတ်ကို ဖိထားရလို့ CLOSE ဖြစ်နေတဲ့ breaker ကို rack လုပ်လို့ မရပါဘူး။ flap မှာ padlock တစ်ခု ခတ်လို့ ရပါတယ်။ breaker ရဲ့ I နဲ့ O ခလုတ်တွေက တံခါးနောက်မှာပါ၊ truck က TEST မှာ ရှိမှ လက်လှမ်းမီပါတယ်။',
};
export const TRIPS_AT_ONCE: Words = {
  en: 'It trips at once, and its load falls on what is left.',
  my: 'ချက်ချင်း trip ဖြစ်ပြီး ကျန်တဲ့စက်တွေ ဝန်ပိုယူရပါမယ်။',
};
export const CABLE_STAYS_LIVE: Words = {
  en: 'The cable stays live at 6.6 kV: keep its compartment shut.',
  my: 'cable မှာ 6.6 kV ဓာတ်အား ရှိနေတုန်းပါ။ cable အခန်းကို မဖွင့်ပါနဲ့။',
};
export const RACKING_TEXT: Words = {
  en: `Opening 3, the socket of the racking crank: ${HV_DATA.crankTurns} turns between SERVICE and TEST. Clockwise plugs the truck in, anti-clockwise withdraws it; turn until the position indicator changes instead of counting. The crank engages only after push-button 1 is held pressed and position selector 2 is moved, with the door shut throughout; a shutter lies across the socket while an interlock bars it. Click to rack OUT when the truck is in, IN when it is out.`,
  my: `opening 3၊ racking crank ထည့်တဲ့ အပေါက်ပါ။ SERVICE နဲ့ TEST ကြား ${HV_DATA.crankTurns} ပတ် လှည့်ရပါတယ်။ နာရီလက်တံအတိုင်း လှည့်ရင် truck ဝင်ပြီး ပြောင်းပြန် လှည့်ရင် ထွက်ပါတယ်။ အပတ် မရေပါနဲ့၊ position indicator ပြောင်းတဲ့အထိ လှည့်ပါ။ push-button 1 ကို ဖိထားပြီး position selector 2 ကို ရွှေ့မှ crank ဝင်ပါတယ်၊ တံခါးကို တောက်လျှောက် ပိတ်ထားရပါမယ်။ interlock တားထားရင် shutter ပိတ်နေပါတယ်။ truck အထဲမှာ ရှိရင် ထုတ်ဖို့၊ အပြင်မှာ ရှိရင် သွင်းဖို့ နှိပ်ပါ။`,
};
export const earthingText = (no: number): Words => ({
  en: `Panel ${no} SMALT cable earthing switch — it refuses to close on a live cable, and the truck cannot be racked in while it is closed.`,
  my: `panel ${no} ရဲ့ SMALT cable earthing switch ပါ။ cable မှာ ဓာတ်အားရှိရင် CLOSE လုပ်လို့ မရပါဘူး။ CLOSE ဖြစ်နေတုန်း truck ကို ပြန်သွင်းလို့ မရပါဘူး။`,
});
export const SYNCHRONISING_TEXT: Words = {
  en: 'This is no breaker’s door: the bus riser is a solid coupling without breaker and truck, so the synchronising controls stand where other panels have their locking plate. Two dark lamps, the SYNCH SWITCH (OFF · CHECK · MANUAL), the generator selector and the row of the voltmeter selector. Both lamps darken together as the incoming set comes into step, the instant the synchroscope passes twelve o’clock. All of it rests while no set is brought in.',
  my: 'breaker တံခါး မဟုတ်ပါဘူး။ bus riser က တောက်လျှောက် ဆက်ထားလို့ breaker နဲ့ truck မရှိပါဘူး။ တခြား panel တွေမှာ locking plate ရှိတဲ့နေရာမှာ synchronising control တွေ ရှိပါတယ်။ dark lamp နှစ်လုံး၊ SYNCH SWITCH (OFF · CHECK · MANUAL)၊ generator selector နဲ့ voltmeter selector တွေပါ။ တင်မယ့်စက် phase ကိုက်လာရင်၊ synchroscope လက်တံ 12 နာရီ ရောက်ချိန်မှာ lamp နှစ်လုံးလုံး မှိတ်ပါတယ်။ စက်မတင်တဲ့အချိန် အားလုံး ရပ်နေပါတယ်။',
};
export const busText = (bus: Bus): Words => ({
  en: `The 6.6 kV No.${bus} busbar — 100×8t tin-coated copper, 1250 A continuous, 25 kA for 1 s (63 kA peak). Phase colours R (red) / S (white) / T (black).`,
  my: `6.6 kV No.${bus} busbar ပါ။ သံဖြူသုတ်ထားတဲ့ ကြေးနီ 100×8t ပါ။ 1250 A ကို အမြဲ ခံပြီး 25 kA ကို 1 စက္ကန့် ခံပါတယ် (အမြင့်ဆုံး 63 kA)။ phase အရောင်တွေက R အနီ၊ S အဖြူ၊ T အမည်းပါ။`,
});
export const EARTHING_TRUCK_TEXT: Words = {
  en: 'The earthing truck and its cabinet. The STB key freed by the exchange box unlocks this cabinet; the truck is then wheeled to the cubicle whose bolt coding accepts it and closed, which is what actually earths the bus. Click to unlock the cabinet; the STB key returns with TAKE CB KEY on HV SWBD.',
  my: 'earthing truck နဲ့ သူ့ cabinet ပါ။ exchange box က ထွက်လာတဲ့ STB key နဲ့ ဒီ cabinet ကို ဖွင့်ရပါတယ်။ ပြီးရင် truck ကို bolt coding ကိုက်တဲ့ cubicle ဆီ တွန်းသွားပြီး CLOSE လုပ်ပါ။ အဲဒီအခါမှ bus ကို တကယ် earth ချပြီးသား ဖြစ်ပါတယ်။ cabinet ကို ဖွင့်ဖို့ နှိပ်ပါ။ STB key ကို HV SWBD မှာ TAKE CB KEY နှိပ်ပြီး ပြန်ထားပါ။',
};
export const upsText = (no: number): Words => ({
  en: `DC110V No.${no} uninterruptible power system for the H/V switchboard — the 110 V DC that charges every closing-spring motor, holds every undervoltage release and powers every protection relay on this board. Its charger is fed from the 440 V main switchboard, in a blackout from the emergency board; the battery carries it while both are dead.`,
  my: `H/V switchboard အတွက် DC110V UPS No.${no} ပါ။ closing spring motor အားလုံး၊ undervoltage release အားလုံးနဲ့ protection relay အားလုံးကို 110 V DC ပေးပါတယ်။ charger က 440 V main switchboard ကနေ ယူပါတယ်။ blackout ဖြစ်ရင် emergency switchboard ကနေ ယူပြီး နှစ်ခုလုံး ပြတ်ရင် battery က ဆက်ပေးပါတယ်။`,
});
