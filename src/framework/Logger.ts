import { Host } from '#engine/host/Host';
import { hostConsole } from './core/hostConsole';
import { LogTag, tagName } from './LogTag';

const EVERYTHING = Object.values(LogTag).reduce((mask, bit) => mask | bit, 0);
const RELEASE = LogTag.Login | LogTag.Error | LogTag.Net;

/**
 * The one log of the client. Each line has a tag, and a mask decides which tags are written. Never hand
 * it a token, a login key or a payment field.
 */
export class Logger {
  /** The tags that are written. Until the configuration is known, they are those of a release build. */
  static tags: number = RELEASE;
  /** Gets the log lines in place of the console, if it is set. */
  static sysLog: ((...args: unknown[]) => void) | null = null;

  static init(isDebug: boolean): void {
    Logger.tags = isDebug ? EVERYTHING : RELEASE;
  }

  /** Sets the tags that are written. A mask of 0 is ignored. */
  static setTags(mask: number): void {
    if (mask) Logger.tags = mask;
  }

  static isOpen(tag: number): boolean {
    return (Logger.tags & tag) !== 0;
  }

  static log(...args: unknown[]): void {
    if (Logger.isOpen(LogTag.Log)) hostConsole.log(...args);
  }

  static warn(...args: unknown[]): void {
    if (Logger.isOpen(LogTag.Warn)) hostConsole.warn(...args);
  }

  static error(...args: unknown[]): void {
    if (Logger.isOpen(LogTag.Error)) hostConsole.error(...args);
  }

  static net(text: unknown, ...args: unknown[]): void {
    Logger.print(LogTag.Net, text, '#009b92', '', 12, ...args);
  }

  static model(text: unknown): void {
    Logger.print(LogTag.Model, text, '#00013f');
  }

  static view(text: unknown): void {
    Logger.print(LogTag.View, text, '#ffffff', '#342929');
  }

  static login(text: unknown): void {
    Logger.print(LogTag.Login, text, '#a64533', '#cccccc');
  }

  /** Writes lines of the framework itself. */
  static nx(text: unknown, ...args: unknown[]): void {
    Logger.print(LogTag.NX, text, '#ff8833', '#342929', 12, ...args);
  }

  /** Writes a line with time and tag. Colours and size are visible in the log of native devices. */
  static print(tag: number, text: unknown, colour = '', background = '', size = 12, ...args: unknown[]): void {
    if (!Logger.isOpen(tag)) return;
    const line = `${Logger.getDateString()} - [${tagName(tag)}] ${text}`;
    const write = Logger.sysLog ?? hostConsole.log;
    if (!Host.onNative) {
      write(line, ...args);
      return;
    }
    const style = [
      colour && `color:${colour};`,
      background && `background:${background};`,
      size && `font-size:${size}px;`,
    ];
    write(line, style.filter(Boolean).join(''), ...args);
  }

  /** The local time, "[07:04:09]". */
  static getDateString(now = new Date()): string {
    const parts = [now.getHours(), now.getMinutes(), now.getSeconds()];
    return `[${parts.map((part) => String(part).padStart(2, '0')).join(':')}]`;
  }

  static reset(): void {
    Logger.tags = RELEASE;
    Logger.sysLog = null;
  }
}
