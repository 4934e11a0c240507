import type { Bilingual } from '../../../base/language';

/** How to operate the machine of one screen. Shown on a card of that screen and in the operating guide. */
export interface Procedure {
  readonly title: Bilingual;
  /** Headings of the two blocks, if they are not about start and stop. */
  readonly startLabel?: Bilingual;
  readonly stopLabel?: Bilingual;
  readonly start: readonly Bilingual[];
  readonly stop: readonly Bilingual[];
  readonly note?: Bilingual;
  /** False if a lit key is not a machine that another press stops: on the CO2 plate it is the next step. */
  readonly togglesMachines?: false;
  /** Only in the guide: what to watch, and what to do if it goes wrong. */
  readonly watch: readonly Bilingual[];
}

export const START_HEADING: Bilingual = { en: 'START — how to put it in service', my: 'START — စက်စတင်နည်း' };
export const STOP_HEADING: Bilingual = { en: 'STOP — how to take it out of service', my: 'STOP — စက်ရပ်နည်း' };
