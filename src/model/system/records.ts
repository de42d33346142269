import type { Bare } from '#framework/requests/Commands';
import type { SystemModuleIdx as Idx } from '#net/protocol/SystemModuleIdx';

export interface SystemCommands {
  /** The server's time in milliseconds. */
  [Idx.GET_SYSTEM_TIME](): Bare<number>;
  /** The packed description of the protocol. */
  [Idx.REQUEST_DESCRIPTION](): Bare<ArrayBuffer>;
  [Idx.MD5_DESCRIPTION](): Bare<string>;
}
