/**
 * Returns a function that tells whether the user is holding a slider, which must not follow the ship meanwhile. The slider's
 * `change` event does not tell: there is none if it is released where it was taken.
 */
export function trackHold(slider: HTMLElement): () => boolean {
  let held = false;
  const release = (): void => {
    held = false;
  };
  slider.addEventListener('pointerdown', () => {
    held = true;
  });
  slider.addEventListener('blur', release);
  for (const end of ['pointerup', 'pointercancel', 'blur']) addEventListener(end, release); // the pointer may have left the slider
  return () => held;
}
