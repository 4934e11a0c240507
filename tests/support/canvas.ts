import { vi } from 'vitest';

/** What a drawing canvas was asked to write. */
export interface Written {
  readonly text: string;
  readonly x: number;
  readonly y: number;
  readonly room: number;
}

/** A page that has canvases and nothing else, for what draws its own lettering. */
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
