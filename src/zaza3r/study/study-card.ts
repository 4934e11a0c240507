/** The card of a part: its name, what it does, and its present reading. It needs no 3D. */
import type { SafetySystem } from '../../core/alarms/safety-system';
import { makeElement } from '../element';
import type { StudyPart, StudyState } from './study-spec';

export interface StudyCard {
  readonly lines: readonly HTMLElement[];
  /** Updates the reading if it has changed. */
  read(safety: SafetySystem, shown?: StudyState): void;
}

export function studyCard({ tag, en, my, about, note, facts, reading }: StudyPart): StudyCard {
  const burmeseNote = note.my === note.en ? [] : [' · ', makeElement('span', 'mytext', note.my)];
  const now = makeElement('span');
  const lines = [
    makeElement('div', 'fo3d-ct', makeElement('span', 'fo3d-tag', tag), ` ${en}`),
    ...(my === en ? [] : [makeElement('div', 'fo3d-my mytext', my)]),
    ...(reading ? [makeElement('div', 'fo3d-row', 'NOW ', now)] : []),
    makeElement('div', 'fo3d-row', about.en),
    makeElement('div', 'fo3d-my mytext', about.my),
    makeElement('div', 'fo3d-loc', ...(facts ? [`◈ ${facts}`] : [`◈ ${note.en}`, ...burmeseNote])),
  ];
  return {
    lines,
    read(safety, shown) {
      const reads = reading?.(safety.sim, safety, shown);
      if (!reads) return;
      const look = `strong ${reads.look ?? ''}`.trim();
      if (now.textContent !== reads.value) now.textContent = reads.value;
      if (now.className !== look) now.className = look;
    },
  };
}
