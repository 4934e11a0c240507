/**
 * Names, limits and normal values of the two purifier plants, for all displays. The limits are those of the plant model
 * and its alarms.
 */
import { POWER_CHANNELS } from '../plant/power/power-channels';
import type { PurifierKind } from '../plant/purifier/purifier-state';
import { PUR_DATA } from '../plant/purifier/purifier-tables';

const channel = (code: string) => POWER_CHANNELS.find(row => row.code === code)!;
const heat = channel('A20/21');
const { foCapacity, foFeedTarget, foModel, foSepMinTemp, foSetMax, foSetMin } = PUR_DATA;
const { loFeedTarget, loModel, loSepMinTemp, loSetMax, loSetMin } = PUR_DATA;

export interface PurifierUnit {
  readonly tag: string;
  readonly name: string;
  readonly stencil: string; // on the hood
  readonly cabinet: string; // on the cabinet door
  readonly model: string;
  readonly head: string; // beside its name, at the top of the screen
  readonly thermometer: string;
  readonly manometer: string;
  readonly target: number; // °C of the feed in service
  readonly separatesFrom: number; // °C
  readonly coldBelow: number; // °C, A21
  readonly hotAbove: number | null; // °C, A20
  readonly normalTemp: readonly [low: number, high: number];
  readonly leaksBelow: number; // bar, A51
  readonly normalPressure: readonly [low: number, high: number];
  readonly setRange: readonly [low: number, high: number]; // °C
}

export const PURIFIER_UNITS: Readonly<Record<PurifierKind, PurifierUnit>> = {
  fo: {
    tag: 'HFO',
    name: 'HFO PURIFIER',
    stencil: 'NO.1 HFO PURIFIER',
    cabinet: 'NO.1 HFO',
    model: foModel,
    head: `${foModel} · ${foCapacity.toLocaleString('en')} L/h · feed ${foFeedTarget} °C · self-cleaning bowl · the ONLY fill path for the HFO / LSHFO service tanks`,
    thermometer: 'TT1',
    manometer: 'PT4',
    target: foFeedTarget,
    separatesFrom: foSepMinTemp,
    coldBelow: heat.lo!,
    hotAbove: heat.hi!,
    normalTemp: heat.norm!,
    leaksBelow: channel('A51').lo!,
    normalPressure: channel('A51').norm!,
    setRange: [foSetMin, foSetMax],
  },
  lo: {
    tag: 'LO',
    name: 'LO PURIFIER',
    stencil: 'NO.1 L.O. PURIFIER',
    cabinet: 'NO.1 L.O.',
    model: loModel,
    head: `${loModel} · feed ${loFeedTarget} °C · self-cleaning bowl · cleans the running ME system-oil sump (LF116 / LP216)`,
    thermometer: 'TT2',
    manometer: 'PT6',
    target: loFeedTarget,
    separatesFrom: loSepMinTemp,
    coldBelow: loSepMinTemp,
    hotAbove: null,
    normalTemp: [loSepMinTemp + 5, loFeedTarget + 2],
    leaksBelow: channel('A51-LO').lo!,
    normalPressure: channel('A51-LO').norm!,
    setRange: [loSetMin, loSetMax],
  },
};
