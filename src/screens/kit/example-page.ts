import { language } from '../../base/language';
import { SafetySystem } from '../../core/alarms/safety-system';
import { Simulation } from '../../core/simulation';
import type { UI } from '../shell/ui';
import { setAnimationTime } from './css-animations';
import { markPageLanguage } from './dom';
import { conductors, machines, pipes, valves, vessels } from './example-drawings';
import { fronts } from './example-fronts';
import { consoles, controls, readings, synchronising, tables, tanks } from './example-panels';
import { named } from './panel';

/**
 * A page with every part of the kit in every state, for those who build screens: `npm run shots -- kit`, in Burmese with
 * `--lang my`. Each part is written in the shortest way possible, to be copied.
 */
if (new URLSearchParams(location.search).get('lang') === 'my') language.now = 'my';
markPageLanguage();
const sim = new Simulation();
const safety = new SafetySystem(sim);
// One reading has a new alarm, another an acknowledged one.
const [calling, acknowledged] = ['PT 8001', 'VT 8004'].map(id => safety.channels.find(channel => channel.id === id)!);
safety.ack(safety.raise(acknowledged, 'AH', '').seq);
safety.raise(calling, 'AL', '');
document.body.classList.add('calling');
const ui = { sim, safety } as UI;
for (const part of [
  machines,
  valves,
  vessels,
  pipes,
  controls,
  readings,
  conductors,
  tanks,
  named('wide', tables, consoles),
  synchronising,
  fronts,
]) {
  part(document.body, ui)(ui.sim);
}
setInterval(() => setAnimationTime(performance.now()), 100);
