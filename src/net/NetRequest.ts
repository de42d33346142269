import type { NetCallback } from '#framework/requests/NetSender';

/** One request that waits for its reply. */
export class NetRequest {
  private static lastId = 0;

  /** Never 0, which marks a push. */
  id = 0;
  module = 0;
  command = 0;
  func: NetCallback | null = null;
  /** The player isn't told when the request is refused. */
  isQuiet = false;
  /** What was sent, kept only for the log of debug builds. */
  c2sData: unknown = null;

  init(module: number, command: number, func: NetCallback | null, isQuiet: boolean): void {
    this.id = ++NetRequest.lastId;
    this.module = module;
    this.command = command;
    this.func = func;
    this.isQuiet = isQuiet;
  }

  disposeObj(): void {
    this.func = null;
    this.c2sData = null;
  }
}
