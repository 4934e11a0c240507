/**
 * Whether a hand holds a slider, which then does not follow the ship. Its own events do not tell: a browser sends no `change`
 * for one that is let go where it was taken.
 */
export function handOn(slider: HTMLElement): () => boolean {
  let held = false;
  const letGo = (): void => {
    held = false;
  };
  slider.addEventListener('pointerdown', () => {
    held = true;
  });
  slider.addEventListener('blur', letGo);
  for (const end of ['pointerup', 'pointercancel', 'blur']) addEventListener(end, letGo); // wherever the pointer is by then
  return () => held;
}
