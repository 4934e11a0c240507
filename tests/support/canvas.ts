import { vi } from 'vitest';

/** A text that was written onto a canvas. */
interface Written {
  readonly text: string;
  readonly x: number;
  readonly y: number;
  readonly room: number;
}

/** Fakes a document that has nothing but canvases. Returns the list of texts written onto them. */
export function fakeCanvases(): Written[] {
  const written: Written[] = [];
  const pen = new Proxy({} as Record<string, unknown>, {
    get: (own, name) => {
      if (name === 'fillText')
        return (text: string, x: number, y: number, room: number) => written.push({ text, x, y, room });
      return own[name as string] ?? (() => ({ addColorStop() {} }));
    },
  });
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => pen }) });
  return written;
}
