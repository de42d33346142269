import { afterEach, beforeEach, vi } from 'vitest';
import { drawFromSeed } from './drawFromSeed';
import { collectFailures, takeReportedErrors } from './failures';
import { resetGame } from './resetGame';

export { takeReportedErrors };

/** Every test of the file starts with the client as it has just been loaded, and fails with the first error reported. */
export function setUpTests(): void {
  beforeEach(() => {
    collectFailures();
    drawFromSeed();
    resetGame();
  });

  afterEach(() => {
    vi.restoreAllMocks();
    vi.useRealTimers();
    const [first] = takeReportedErrors();
    if (first) throw first;
  });
}
