import { afterEach, beforeEach, vi } from 'vitest';
import { SystemModule } from '#model/system/SystemModule';
import { drawFromSeed } from './drawFromSeed';
import { collectFailures, takeReportedErrors } from './failures';
import { resetGame } from './resetGame';
import { runningTest } from './runningTest';

export { takeReportedErrors };

/** Every test of the file starts with the client as just loaded, and fails with the first error reported. */
export function setUpTests(): void {
  beforeEach(() => {
    runningTest.number++;
    collectFailures();
    drawFromSeed();
    resetGame();
  });

  afterEach(() => {
    vi.restoreAllMocks();
    vi.useRealTimers();
    // The client asks for the time by the host's clock, and would go on into the next file.
    SystemModule.stopAsking();
    const [first] = takeReportedErrors();
    if (first) throw first;
  });
}
