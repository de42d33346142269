import { HostPage } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import { hostConsole } from '#framework/core/hostConsole';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { SdkFacade } from '../channel/SdkFacade';
import { type ErrorPlace, ErrorUpLoadMgr } from './ErrorUpLoadMgr';

/** Reports are sent a little later, outside the call that has failed. */
const REPORT_DELAY_MS = 10;

interface Failure extends ErrorPlace {
  error?: unknown;
  noRestart?: boolean;
}

/** Reports uncaught errors: those of the page, rejected promises, and what the game's own loops hand over. */
export class LoginInitTask {
  /** The console's original `error`, while that is replaced. */
  private static _error: ((...args: unknown[]) => void) | null = null;
  private static uninstall: (() => void) | null = null;

  static run(): void {
    LoginInitTask.uninstall?.();
    const page = globalThis as unknown as Partial<Window>;
    const onError = (event: ErrorEvent) => LoginInitTask.onError(event);
    const onRejection = (event: PromiseRejectionEvent) => LoginInitTask.onRejection(event.reason);
    page.addEventListener?.('error', onError);
    page.addEventListener?.('unhandledrejection', onRejection);
    const reporter = ErrorHook.reporter;
    ErrorHook.reporter = (error, where) => LoginInitTask._throw(error, where);
    if (LoginInitTask.isAlerting) {
      LoginInitTask._error = hostConsole.error;
      hostConsole.error = (...args) => LoginInitTask._throw(...args);
    }
    LoginInitTask.uninstall = () => {
      page.removeEventListener?.('error', onError);
      page.removeEventListener?.('unhandledrejection', onRejection);
      ErrorHook.reporter = reporter;
      if (LoginInitTask._error) hostConsole.error = LoginInitTask._error;
      LoginInitTask._error = null;
      LoginInitTask.uninstall = null;
    };
  }

  static reset(): void {
    LoginInitTask.uninstall?.();
  }

  private static get isAlerting(): boolean {
    return !!App.config?.isDebug && SdkFacade.checkFlag(ChannelFlag.ALERT_ERROR_ON);
  }

  private static onError({ error, message, filename, lineno, colno }: ErrorEvent): void {
    // Not logged here, as the browser writes uncaught errors to the console itself.
    const text = message || stackOf(error) || String(error);
    LoginInitTask.tell(text, { source: filename, line: lineno, column: colno, error });
  }

  private static onRejection(reason: unknown): void {
    const stack = stackOf(reason) ?? String(reason);
    LoginInitTask.tell(`【unhandledrejection】\n ${stack}`, { source: stack });
  }

  /** Reports errors that a loop of the game has caught. The game goes on, so no restart is offered. */
  private static _throw(...args: unknown[]): void {
    const [error] = args;
    const stack = stackOf(error) ?? new Error('reported here').stack;
    const text = stackOf(error) ? `${error}\n${stack}` : `${args.join(',')}\n${stack}`;
    if (LoginInitTask._error) LoginInitTask._error.call(hostConsole, text);
    else App.log.error(text);
    if (LoginInitTask.isAlerting) HostPage.alert(text);
    else LoginInitTask.report(text, { error: stack, noRestart: true });
  }

  private static tell(message: string, failure: Failure): void {
    if (App.config?.isDebug) HostPage.alert(message);
    else LoginInitTask.report(message, failure);
  }

  private static report(message: string, { error, noRestart, ...place }: Failure): void {
    // A timeout of the host, as the game's own timer may be what has failed.
    setTimeout(() => ErrorUpLoadMgr.ins.upLoadErrorInfo(message, place, error, noRestart), REPORT_DELAY_MS);
  }
}

function stackOf(error: unknown): string | undefined {
  return (error as Error | undefined)?.stack;
}
