import { bilingual } from '../../../base/bilingual';
import type { Bilingual } from '../../../base/language';
import { type GuideSection, MAIN_ENGINE_GUIDE } from './main-engine-guide';
import { type Procedure, START_HEADING, STOP_HEADING } from './procedure';
import { PROCEDURES } from './procedures';

export interface GuideEntry {
  /** Screen on which the machine is operated. */
  readonly screen: string;
  readonly title: Bilingual;
  readonly sections: readonly GuideSection[];
}

const WATCH = bilingual(`
  IN SERVICE — what to watch and what to do
  လည်နေတုန်း — ဘာကြည့်၊ ဘာလုပ်မလဲ
`);

/** Operating guide: the main engine first, then all other machines in the order of the menu. */
export const GUIDE: readonly GuideEntry[] = [
  {
    screen: 'operation',
    title: bilingual(`
      Main engine
      Main engine
    `),
    sections: MAIN_ENGINE_GUIDE,
  },
  ...Object.entries(PROCEDURES)
    .filter(([screen]) => screen !== 'operation')
    .map(([screen, procedure]) => ({ screen, title: procedure.title, sections: sections(procedure) })),
];

function sections({ startLabel, stopLabel, start, stop, note, watch }: Procedure): GuideSection[] {
  return [
    { heading: startLabel ?? START_HEADING, steps: start },
    { heading: stopLabel ?? STOP_HEADING, steps: stop },
    { heading: WATCH, steps: note ? [note, ...watch] : watch },
  ];
}
