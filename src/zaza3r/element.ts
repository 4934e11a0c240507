/** An element with its class and content; texts become text, never markup. */
export function make<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  className = '',
  ...content: (Node | string)[]
): HTMLElementTagNameMap[K] {
  const element = document.createElement(tag);
  if (className) element.className = className;
  element.append(...content);
  return element;
}

/** The 3D stages of all screens. */
export const STAGES = '.fo-3d-stage, .e3d-stage, .hv3d-stage';
