/** Gets an error of one entry of a loop. `where` names the loop for the log. */
export type ErrorReporter = (error: unknown, where: string) => void;

/**
 * Every loop of the game (frame, timer, events, socket, registries) passes errors of its entries to this, so that the
 * other entries still run.
 */
export class ErrorHook {
  static reporter: ErrorReporter = ErrorHook.rethrowLater;
  /** Gets every error besides the reporter. Tests use it to fail. */
  static witness: ErrorReporter | null = null;

  static report(error: unknown, where: string): void {
    ErrorHook.witness?.(error, where);
    ErrorHook.reporter(error, where);
  }

  /** Throws the error again after the running loop, so that the host reports it as uncaught. */
  static rethrowLater(error: unknown): void {
    void Promise.reject(error);
  }
}
