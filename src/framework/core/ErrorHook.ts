/** One entry of a loop failed: `where` names the loop, so that a log line can say what was running. */
export type ErrorReporter = (error: unknown, where: string) => void;

/**
 * Where every loop of the game (frame, timer, events, socket, registries) hands an error that one of
 * its entries threw, so that the others still run.
 */
export class ErrorHook {
  static reporter: ErrorReporter = ErrorHook.rethrowLater;

  static report(error: unknown, where: string): void {
    ErrorHook.reporter(error, where);
  }

  /** Lets the host see the error as uncaught, once the running loop has finished. */
  static rethrowLater(error: unknown): void {
    void Promise.reject(error);
  }
}
