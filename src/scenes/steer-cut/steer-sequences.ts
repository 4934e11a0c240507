/**
 * Sequences of the steering gear study. Keep the number and order of their phases: the narration scripts are named
 * after them.
 */
import { clamp } from '../../base/maths';
import { STG_DATA } from '../../plant/steer/steer-tables';
import { ease } from '../../zaza3r/study/phase-motion';
import type { Phase, Sequence } from '../../zaza3r/study/study-spec';
import type { SteerState } from './steer-state';

type Step = Phase<SteerState>;
const { rate1, rate2, stop } = STG_DATA;

/** Time that the rudder takes to turn by an angle at a rate in °/s, ms. */
const swingTime = (degrees: number, rate: number): number => (1000 * degrees) / rate;

/** Angle from the order at which the stroke begins to fall to zero, so that the rudder does not overrun. */
const NEAR = 3; // °
function drive(state: SteerState, units: readonly number[]): void {
  const stroke = clamp((state.order - state.rudder) / NEAR, -1, 1);
  for (const i of state.stroke.keys()) state.stroke[i] = units.includes(i) ? stroke : 0;
}
const stopStrokes = (state: SteerState): void => state.stroke.forEach((_, i) => (state.stroke[i] = 0));

const runningUnits = (...units: readonly number[]): Pick<SteerState, 'run' | 'ready'> => {
  const flags = [0, 1, 2, 3].map(i => units.includes(i));
  return { run: flags, ready: [...flags] };
};

const NORMAL: readonly Step[] = [
  {
    id: 'order',
    ms: 2_000,
    cap: 'THE ORDER TILTS THE PLATE',
    en: 'The bridge orders 20° to starboard — the torque motor tilts the swashplate of No.1',
    my: 'bridge က 20° starboard order ပေးပါတယ် — torque motor က No.1 ရဲ့ swashplate ကို စောင်းပေးပါတယ်',
    say: 'The bridge orders twenty degrees to starboard. The pump has been turning all the time, but its plate stood square and moved no oil. Now the torque motor tilts the plate.',
    names: ['swash', 'torque', 'pump'],
    apply: (k, state) => {
      state.order = 20;
      state.stroke[0] = ease(k);
    },
  },
  {
    id: 'turn',
    ms: swingTime(20, rate1),
    cap: 'TWO RAMS PUSH · TWO GIVE BACK',
    en: 'No.1 presses main A: rams No.1 and No.2 push the tiller round, No.3 and No.4 give their oil back to the pump',
    my: 'No.1 က main A ကို ဖိပို့ပါတယ်။ ram No.1 နဲ့ No.2 က tiller ကို လှည့်ပြီး No.3 နဲ့ No.4 က ဆီကို pump ဘက် ပြန်ပို့ပါတယ်',
    say: 'Amber oil is pressed, blue oil is drawn. Two rams on a diagonal push the tiller round. The other two are pushed in, and their oil goes straight back to the pump. With one pump the rudder moves half a degree a second.',
    names: ['rams', 'tiller', 'rapson'],
    apply: (k, state) => {
      state.order = 20;
      state.rudder = 20 * k;
      drive(state, [0]);
    },
  },
  {
    id: 'hold',
    ms: 4_000,
    cap: 'ZERO STROKE HOLDS THE RUDDER',
    en: 'The hunting gear reports 20° — the plate is square again, and the oil shut in behind the rams holds the rudder',
    my: 'hunting gear က 20° ရောက်ပြီလို့ ပြပါတယ် — plate က ထောင့်မှန် ပြန်ဖြစ်ပြီး ram နောက်က ဆီက rudder ကို ထိန်းထားပါတယ်',
    say: 'The hunting gear tells the pump that the rudder has come to its order. The plate is square again. The motor turns on, no oil moves, and the oil shut in behind the rams holds the rudder against the sea.',
    names: ['hunt', 'swash', 'rams'],
    apply: (_, state) => {
      state.rudder = 20;
      stopStrokes(state);
    },
  },
  {
    id: 'back',
    ms: swingTime(20, rate1),
    cap: 'THE SAME PUMP, THE OTHER WAY',
    en: 'Midships: the plate tilts the other way and the same pump presses main B — the motor never reverses',
    my: 'Midship — plate က တခြားဘက် စောင်းပြီး အဲဒီ pump ကပဲ main B ကို ဖိပို့ပါတယ်။ motor က ပြောင်းပြန် မလည်ပါဘူး',
    say: 'Back to midships. The plate tilts the other way, and the same pump now presses the other pair of rams. The motor never reverses, and there is no directional valve.',
    names: ['swash', 'pump', 'rams'],
    apply: (k, state) => {
      state.order = 0;
      state.rudder = 20 * (1 - k);
      drive(state, [0]);
    },
    end: stopStrokes,
  },
];

const TWO_PUMPS: readonly Step[] = [
  {
    id: 'second',
    ms: 3_000,
    cap: 'SECOND PUMP ON THE OTHER BOARD',
    en: 'Narrow waters: No.3 is started beside No.1 — another board, another sump, 3 s to control-ready',
    my: 'ရေလမ်းကျဉ်း ဝင်ခါနီး — No.1 နဲ့အတူ No.3 ကို START လုပ်ပါတယ်။ switchboard တခြား၊ sump တခြားပါ။ control-ready ဖြစ်ဖို့ 3 စက္ကန့် ကြာပါတယ်',
    say: 'Before narrow waters a second pump is started. Take one from the other board: then no single failure stops both. After three seconds it is ready and follows the same order.',
    names: ['unit3', 'sumps'],
    apply: (k, state) => {
      state.run[2] = true;
      state.ready[2] = k >= 1;
    },
  },
  {
    id: 'swing',
    ms: swingTime(65, rate2),
    cap: '65 DEGREES IN 28 SECONDS',
    en: 'From 35° port to 30° starboard in 28 s: two pumps give more than four times the speed of one',
    my: '35° port ကနေ 30° starboard အထိ 28 စက္ကန့်ပဲ ကြာပါတယ်။ pump နှစ်လုံးနဲ့ဆို တစ်လုံးထက် လေးဆကျော် မြန်ပါတယ်',
    say: 'From thirty-five degrees on one side to thirty on the other in twenty-eight seconds: that is what the rules ask of the gear at full speed. Both pumps press the same main. The rudder turns faster, but not harder.',
    names: ['rams', 'tiller', 'valveblk'],
    apply: (k, state) => {
      state.order = 30;
      state.rudder = 65 * k - 35;
      drive(state, [0, 2]);
    },
  },
  {
    id: 'steady',
    ms: 4_000,
    cap: 'BOTH RUN ON · ONE IS ENOUGH',
    en: 'Both keep running: if one fails now, the other steers on without a hand being lifted',
    my: 'နှစ်လုံးလုံး ဆက်လည်နေပါတယ်။ တစ်လုံး ပျက်သွားရင် ကျန်တစ်လုံးက ချက်ချင်း ဆက်ပဲ့ကိုင်ပါတယ်',
    say: 'Both keep running until the ship is clear. If one of them fails now, the other steers on, only more slowly.',
    names: ['unit1', 'unit3'],
    apply: (_, state) => {
      state.rudder = 30;
      stopStrokes(state);
    },
  },
];

const LOCK: readonly Step[] = [
  {
    id: 'stuck',
    ms: 3_000,
    cap: 'ORDER GIVEN · NOTHING MOVES',
    en: '10° to starboard is ordered, and the rudder stays: No.1 runs, but its plate is stuck at zero',
    my: '10° starboard order ပေးပေမယ့် rudder မရွေ့ပါဘူး — No.1 လည်နေပေမယ့် plate က သုညမှာ ကပ်နေပါတယ်',
    say: 'Ten degrees to starboard are ordered, and nothing happens. The motor turns, its lamps are green. But the plate is stuck at zero, so the pump moves no oil.',
    names: ['swash', 'torque'],
    apply: (_, state) => {
      state.order = 10;
    },
  },
  {
    id: 'alarm',
    ms: 1_000 * STG_DATA.lockS,
    cap: 'SIX SECONDS · HYDRAULIC LOCK',
    en: 'Order and rudder disagree for 6 s — HYDRAULIC LOCK alarm on No.1',
    my: 'order နဲ့ rudder မတူတာ 6 စက္ကန့် ရှိပါပြီ — No.1 မှာ HYDRAULIC LOCK alarm တက်ပါတယ်',
    say: 'The gear compares order and rudder. When they disagree for six seconds it calls hydraulic lock. A ship at full speed has gone seventy metres by then, so do not wait for a second alarm.',
    names: ['hunt', 'starter'],
    apply: (k, state) => {
      state.locked[0] = k >= 1;
    },
  },
  {
    id: 'mate',
    ms: 1_000 * STG_DATA.readyS,
    cap: 'FIRST START ANOTHER UNIT',
    en: 'No.1 is the only one that runs, so No.3 is started first — other board, other sump, control-ready after 3 s',
    my: 'လည်နေတာ No.1 တစ်လုံးတည်းမို့ No.3 ကို အရင် START လုပ်ပါတယ် — switchboard တခြား၊ sump တခြားပါ၊ 3 စက္ကန့်ကြာရင် control-ready ဖြစ်ပါတယ်',
    say: 'Whoever stops the locked unit now has no unit at all. So first start another one, number three of the other pair. After three seconds it is ready and takes the order that still stands.',
    names: ['unit3', 'sumps'],
    apply: (k, state) => {
      state.run[2] = true;
      state.ready[2] = k >= 1;
    },
  },
  {
    id: 'answer',
    ms: swingTime(10, rate1),
    cap: 'THE RUDDER ANSWERS AGAIN',
    en: 'The rudder answers: No.3 presses the same main. Only now may No.1 be stopped',
    my: 'rudder ပြန်လိုက်လာပါပြီ — No.3 က အဲဒီ main ကိုပဲ ဖိပို့ပါတယ်။ အခုမှ No.1 ကို ရပ်လို့ ရပါတယ်',
    say: 'See the rudder move, and tell the bridge. Number three works on the same rams. Only now can you do without the locked unit.',
    names: ['unit3', 'valveblk', 'rams', 'tiller'],
    apply: (k, state) => {
      state.order = 10;
      state.rudder = 10 * k;
      drive(state, [2]);
    },
    end: state => {
      stopStrokes(state);
      state.locked[0] = false; // the alarm clears when nothing is ordered any more; the unit is still stuck
    },
  },
  {
    id: 'isolate',
    ms: 4_000,
    cap: 'THEN STOP IT · SHUT ITS VALVE',
    en: 'No.1 is stopped and its stop valve shut: the locked unit is out, all four rams stay in service',
    my: 'No.1 ကို ရပ်ပြီး သူ့ stop valve ကို ပိတ်ပါတယ်။ lock ဖြစ်တဲ့ unit ကိုပဲ ဖြတ်ထားပြီး ram လေးခုလုံး ဆက်အလုပ်လုပ်ပါတယ်',
    say: 'Now stop the locked unit and shut its stop valve. It can neither press nor leak into the mains any more, and it stays shut off until the cause is found.',
    names: ['stopvlv', 'unit1'],
    apply: (k, state) => {
      state.run[0] = state.ready[0] = k < 0.3;
      state.open[0] = k < 0.7;
    },
  },
];

const strokesOfSystem1 = (stroke: number): number[] => [stroke, stroke, 0, 0];

const RELIEF: readonly Step[] = [
  {
    id: 'drive',
    ms: swingTime(stop, rate2),
    cap: 'HARD OVER ONTO THE STOP',
    en: 'Rudder driven hard over onto its 37.5° stop',
    my: 'rudder ကို 37.5° stop ရောက်တဲ့အထိ လှည့်ပါတယ်',
    say: 'The rudder works to thirty-five degrees. At thirty-seven and a half the rams stand against their stop. When the rudder gets there the pumps are still delivering.',
    names: ['rams', 'tiller', 'pump'],
    apply: (k, state) => {
      state.order = stop;
      state.rudder = stop * ease(k);
      state.stroke = strokesOfSystem1(1);
    },
  },
  {
    id: 'shock',
    ms: 1_200,
    cap: 'RELIEF LIFTS AT 260 BAR',
    en: 'Pressure spikes at the stop → safety valves LIFT at 260 bar',
    my: 'stop မှာ ဖိအား ထိုးတက်ပါတယ် → 260 bar မှာ safety valve ပွင့်ပါတယ်',
    say: 'The rudder cannot move and the pumps have nowhere to put their oil, so the pressure spikes. At two hundred and sixty bar the safety valves lift. The gear is rated for two hundred and eight, so there is a real margin.',
    names: ['relief', 'valveblk'],
    apply: (k, state) => {
      state.rudder = stop;
      state.relief = Math.sin(Math.PI * k);
    },
    end: state => {
      state.relief = 0;
    },
  },
  {
    id: 'spill',
    ms: 1_800,
    cap: 'IT SPILLS · NOTHING BURSTS',
    en: 'Oil spills to return → cylinder protected, no burst',
    my: 'ဆီက return ဘက်ကို ပြန်စီးပါတယ် → cylinder မပေါက်ဘဲ ဘေးကင်းပါတယ်',
    say: 'The oil spills back to return, and nothing bursts. Valves that lift on a hard-over are no fault. Valves that lift with the rudder nowhere near its stop point to a jammed rudder or a blocked line.',
    names: ['relief', 'valveblk'],
    apply: (k, state) => {
      state.relief = 0.6 * Math.sin(Math.PI * k);
      state.stroke = strokesOfSystem1(1 - ease(k));
    },
    end: state => {
      state.relief = 0;
      state.stroke = strokesOfSystem1(0);
    },
  },
];

export const STEER_SEQUENCES: readonly Sequence<SteerState>[] = [
  { id: 'normal', label: 'NORMAL', start: runningUnits(0), phases: NORMAL },
  { id: 'twopump', label: '2-PUMP', start: { ...runningUnits(0), rudder: -35, order: -35 }, phases: TWO_PUMPS },
  { id: 'lock', label: 'LOCK / ISOLATE', start: runningUnits(0), phases: LOCK },
  { id: 'relief', label: 'RELIEF LIFT', start: runningUnits(0, 1), phases: RELIEF },
];
