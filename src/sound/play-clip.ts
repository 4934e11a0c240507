/** Plays a recorded text. It stands on the page meanwhile, so that the machinery hears it and steps back. */
const HEARD = 0.25; // s; what broke off sooner is said again by the device
const LONGEST = 60_000; // ms, until its length is known
const SPARE = 10_000; // ms beyond its length
const RESUMED = { times: 2, after: 150, within: 700 }; // ms; some systems pause a clip that nobody paused

/** Whether it was heard. */
export async function playClip(address: string, hungUp: AbortSignal): Promise<boolean> {
  const clip = new Audio(address);
  clip.dataset.narration = '';
  clip.hidden = true;
  document.body.append(clip);
  let watch = 0;
  let wake = 0;
  const heard = await new Promise<boolean>(over => {
    const settle = (): void => over(clip.currentTime > HEARD);
    const wait = (ms: number): void => {
      clearTimeout(watch);
      watch = window.setTimeout(settle, ms);
    };
    let pauses = 0;
    const resume = (): void => {
      clip.play().catch(settle);
      wake = window.setTimeout(() => clip.paused && settle(), RESUMED.within);
    };
    clip.onended = () => over(true);
    clip.onerror = settle;
    clip.onpause = () => {
      if (clip.ended) return;
      if (++pauses > RESUMED.times) settle();
      else wake = window.setTimeout(resume, RESUMED.after);
    };
    clip.ondurationchange = () => {
      if (Number.isFinite(clip.duration) && clip.duration > 0) wait(1000 * clip.duration + SPARE);
    };
    hungUp.addEventListener('abort', () => over(true), { once: true });
    wait(LONGEST);
    clip.play().catch(() => over(false));
  });
  clearTimeout(watch);
  clearTimeout(wake);
  clip.onpause = null;
  clip.pause();
  clip.remove();
  return heard;
}
