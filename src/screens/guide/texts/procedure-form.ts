import type { Bilingual } from '../../../base/language';

/** What is done on one screen with its machine. The card on the screen and the operating guide read the same record. */
export interface Procedure {
  readonly title: Bilingual;
  /** Headings of the two blocks, where the machine is not simply started and stopped. */
  readonly startLabel?: Bilingual;
  readonly stopLabel?: Bilingual;
  readonly start: readonly Bilingual[];
  readonly stop: readonly Bilingual[];
  readonly note?: Bilingual;
  /** For the guide alone: what to keep an eye on, and what to do when it goes wrong. */
  readonly watch: readonly Bilingual[];
}

export const START: Bilingual = { en: 'START — how to put it in service', my: 'START — စက်စတင်နည်း' };
export const STOP: Bilingual = { en: 'STOP — how to take it out of service', my: 'STOP — စက်ရပ်နည်း' };
