import { confirmCard } from '../kit/confirm';
import type { UI } from './ui';

const ENDS_EXAM = {
  en: ' The exam that is running ends, and counts as not passed.',
  my: ' ဖြေနေတဲ့ စာမေးပွဲလည်း ရပ်သွားပြီး မအောင်မြင်လို့ မှတ်ပါမယ်။',
};

/** Asks, then resets the whole ship to normal seagoing and deletes the stored voyage. */
export async function restart(ui: UI): Promise<void> {
  const exam = ui.tutor?.exams?.active ? ENDS_EXAM : { en: '', my: '' };
  const sure = await confirmCard({
    title: { en: 'Restart the simulation?', my: 'SIMULATION ပြန်စမလား?' },
    text: {
      en: `The whole plant returns to normal seagoing operation and all alarms are cleared.${exam.en}`,
      my: `plant အားလုံး ပင်လယ်ထဲမှာ ပုံမှန် မောင်းနေတဲ့ အခြေအနေ ပြန်ရောက်ပြီး alarm အားလုံး ရှင်းသွားပါမယ်။${exam.my}`,
    },
    yes: { en: 'RESTART', my: 'ပြန်စရန်' },
  });
  if (sure) restartNow(ui);
}

function restartNow(ui: UI): void {
  const { sim, safety, tutor } = ui;
  if (tutor?.exams?.active) tutor.exams.finish('abort'); // first, or the exam would be passed by the reset ship
  tutor?.stop();
  ui.scenario('sea');
  safety.alarms = [];
  safety.history = [];
  safety.cutouts.clear();
  sim.events = [];
  window.__clearVoyage();
  sim.log('SIMULATION RESTARTED — ship at sea, all machinery normal, alarm list cleared', 'warn');
}
