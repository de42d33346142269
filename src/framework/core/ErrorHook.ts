/** One entry of a loop failed: `where` names the loop, so that a log line can say what was running. */
export type ErrorReporter = (error: unknown, where: string) => void;

/**
 * Where every loop of the game (frame, timer, events, socket, registries) hands an error that one of
 * its entries threw, so that the others still run.
 */
export class ErrorHook {
  static reporter: ErrorReporter = ErrorHook.rethrowLater;
  /** Sees every error, whichever reporter the login has put in place: a test fails by it. */
  static witness: ErrorReporter | null = null;

  static report(error: unknown, where: string): void {
    ErrorHook.witness?.(error, where);
    ErrorHook.reporter(error, where);
  }

  /** Lets the host see the error as uncaught, once the running loop has finished. */
  static rethrowLater(error: unknown): void {
    void Promise.reject(error);
  }
}
