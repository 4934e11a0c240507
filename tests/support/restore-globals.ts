import { afterAll, vi } from 'vitest';

// All test files of a worker share its clock and its globals, so each file restores them.
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
