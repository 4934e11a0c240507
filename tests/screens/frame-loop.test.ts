import { afterEach, expect, test, vi } from 'vitest';
import { addAnimation } from '../../src/screens/kit/frame-loop';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([60, 75, 144, 165])('on a display of %i Hz a drawing moves at most 30 times a second', hz => {
  vi.useFakeTimers({ now: 0 });
  vi.stubGlobal('requestAnimationFrame', (draw: (now: number) => void) => {
    const now = (1000 / hz) * (1 + Math.floor((performance.now() * hz) / 1000));
    setTimeout(draw, now - performance.now(), now);
  });
  const steps: number[] = [];
  const until = performance.now() + 10_000;
  addAnimation(
    () => performance.now() < until,
    seconds => steps.push(seconds),
  )();
  vi.advanceTimersByTime(11_000);
  expect(steps.length).toBeGreaterThan(240);
  expect(steps.length).toBeLessThan(304);
  expect(steps.reduce((sum, step) => sum + step)).toBeCloseTo(10, 0);
});
