import { afterEach, beforeEach, vi } from 'vitest';
import { ErrorHook } from '#framework/core/ErrorHook';
import { resetGame } from './resetGame';

let failures: unknown[] = [];

/** Takes the errors that game loops reported since the last call, for a test that expects them. */
export function takeReportedErrors(): unknown[] {
  const taken = failures;
  failures = [];
  return taken;
}

beforeEach(() => {
  failures = [];
  ErrorHook.reporter = (error) => failures.push(error);
  resetGame();
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  const [first] = takeReportedErrors();
  if (first) throw first;
});
