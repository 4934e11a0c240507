import { splitLabel } from '../base/language';

/** Creates an element with its class and content. Strings become text, never markup. */
export function makeElement<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  className = '',
  ...content: (Node | string)[]
): HTMLElementTagNameMap[K] {
  const element = document.createElement(tag);
  if (className) element.className = className;
  element.append(...content);
  return element;
}

/** Splits a label of the form "English · Burmese". The second half is visible only where the page is in Burmese. */
export function labelNodes(label: string): (Node | string)[] {
  const [en, my] = splitLabel(label);
  return my ? [en, Object.assign(makeElement('span', 'mytext side', my), { lang: 'my' })] : [en];
}

/** Selector for the 3D stages of all screens. */
export const STAGE_SELECTOR = '.fo-3d-stage, .e3d-stage, .hv3d-stage';
