import { expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { SHSceneTimer } from '../sim/core/SHSceneTimer';
import { stepsPerFrame } from './stepsPerFrame';

const SECONDS = 5;
/** Sixty steps of 16 ms. */
const CLOCK_MS_PER_SECOND = 960;

function timePassed(frames: readonly number[]): number {
  const timer = new SHSceneTimer(SHSceneTimer.fast_frameRate);
  timer.fpsRate = stepsPerFrame();
  timer.reset();
  for (const length of frames) Timer.gSysTimer.step(length);
  timer.clearUpdate();
  return timer.currTimer;
}

test.each([120, 90, 60, 45, 30, 10])('a fast clock runs at the same speed at %i frames a second', (frameRate) => {
  const frames = Array.from({ length: SECONDS * frameRate }, () => 1000 / frameRate);
  expect(Math.abs(timePassed(frames) - SECONDS * CLOCK_MS_PER_SECOND)).toBeLessThanOrEqual(16);
});

test('irregular frames lose no time, and a long stall isn’t made up for', () => {
  const uneven = Array.from({ length: 150 }, () => [14, 19]).flat();
  expect(timePassed(uneven) / (150 * 33)).toBeCloseTo(0.96, 2);
  expect(timePassed([3000])).toBe(240);
});
