import type { AlarmEntry } from '../../../core/alarms/alarm-entry';
import type { SafetySystem } from '../../../core/alarms/safety-system';
import { el } from '../../kit/dom';

/**
 * Alarm groups are the systems in the order in which their channels are scanned, without those that the module leaves
 * out. Their numbers stand on every alarm; the strip of boxes says which of them the lists show.
 */
export function easGroups({ channels, scope }: SafetySystem): string[] {
  const systems = new Set(channels.map(({ def }) => def.sys));
  return [...systems].filter(system => !scope || scope.has(system));
}

export const groupNumber = (groups: readonly string[], system: string): string =>
  groups.includes(system) ? String(groups.indexOf(system) + 1).padStart(2, '0') : '—';

export class AlarmGroups {
  groups: readonly string[] = [];
  /** Systems that are ticked; null for all. */
  chosen: ReadonlySet<string> | null = null;
  /** Counts every change, so that lists know when to look again. */
  version = 0;
  private scope: SafetySystem['scope'] | undefined;
  private readonly host: Element;

  constructor(host: Element) {
    this.host = host;
  }

  /** Another module has other groups, and begins with all of them. */
  follow(safety: SafetySystem): void {
    if (safety.scope === this.scope) return;
    this.scope = safety.scope;
    this.groups = easGroups(safety);
    this.chosen = null;
    this.version++;
    this.build();
  }

  passes({ sys }: AlarmEntry): boolean {
    return (!this.chosen || this.chosen.has(sys)) && (!this.scope || this.scope.has(sys));
  }

  private build(): void {
    const box = (label: string, marks: Record<string, string>): [HTMLElement, HTMLInputElement] => {
      const input = el('input', { type: 'checkbox', ...marks });
      input.checked = true;
      return [el('label', { class: 'eas-box' }, input, label), input];
    };
    const [allLabel, all] = box('ALL GROUPS', { id: 'eas-all' });
    const boxes = this.groups.map(group => box(`${groupNumber(this.groups, group)} · ${group}`, { 'data-eas': group }));
    all.addEventListener('change', () => {
      for (const [, input] of boxes) input.checked = all.checked;
      this.choose(all.checked ? null : new Set());
    });
    for (const [, input] of boxes) {
      input.addEventListener('change', () => {
        const ticked = this.groups.filter((_, i) => boxes[i][1].checked);
        all.checked = ticked.length === this.groups.length;
        this.choose(all.checked ? null : new Set(ticked));
      });
    }
    this.host.replaceChildren(allLabel, ...boxes.map(([label]) => label));
  }

  private choose(systems: ReadonlySet<string> | null): void {
    this.chosen = systems;
    this.version++;
  }
}
