import { hourMinSec } from '../../../base/format';
import type { LogEntry } from '../../../core/simulation';
import { el, stateClassWriter, textWriter } from '../../kit/dom';

const MAX_LINES = 80;

/** Shows the latest lines of the ship's log, newest first. The elements are reused, never replaced. */
export function eventLog(host: Element): (events: readonly LogEntry[]) => void {
  const lines = Array.from({ length: MAX_LINES }, () => {
    const node = el('div', { hidden: true });
    host.append(node);
    return { node, write: textWriter(node), look: stateClassWriter<LogEntry['kind']>(node, 'log-') };
  });
  let newest: LogEntry | undefined;
  return events => {
    if (events[0] === newest) return;
    newest = events[0];
    lines.forEach(({ node, write, look }, i) => {
      const entry = events[i];
      node.hidden = !entry;
      if (!entry) return;
      write(`[${hourMinSec(entry.t)}] ${entry.text}`);
      look(entry.kind);
    });
  };
}
