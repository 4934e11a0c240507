import type { Page } from 'playwright-core';

/** From the next load on the page runs in a browser that cannot draw in 3D. */
export const without3d = (page: Page): Promise<unknown> =>
  page.addInitScript(() => {
    const flat = HTMLCanvasElement.prototype.getContext as (kind: string, ...rest: unknown[]) => unknown;
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, kind: string, ...rest: unknown[]) {
      return kind.startsWith('webgl') ? null : flat.call(this, kind, ...rest);
    } as typeof HTMLCanvasElement.prototype.getContext;
  });
