import { ErrorHook } from '#framework/core/ErrorHook';
import { faults } from '#sandbox/game/faults';

let failures: unknown[] = [];

/** From now on collects what the game's loops catch and what the sandbox can't answer, whoever else reports it. */
export function collectFailures(): void {
  failures = [];
  ErrorHook.reporter = () => {};
  ErrorHook.witness = faults.report = (error: unknown) => void failures.push(error);
}

/** Takes the errors that were reported since the last call, for a test that expects them. */
export function takeReportedErrors(): unknown[] {
  return failures.splice(0);
}
