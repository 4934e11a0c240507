import { afterAll, vi } from 'vitest';

// All test files of a worker share its clock and its globals: each hands them back as it found them.
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
