import { OperationConfigVo } from '#framework/device/OperationConfigVo';
import type { ServerListContent, ServerVo } from './ServerListContent';

/** What the channel's login has found out. `SdkFacade` offers it to the rest of the client. */
export class ChannelSession {
  static account = new OperationConfigVo();
  /** The last server list that has arrived. */
  static serverList: ServerListContent | null = null;
  /** The server that the player enters. */
  static server: ServerVo | null = null;
  /** Settles when the login's views can be shown, which may be after the channel's login has begun. */
  static viewsReady: Promise<void> = Promise.resolve();

  static reset(): void {
    ChannelSession.account = new OperationConfigVo();
    ChannelSession.serverList = null;
    ChannelSession.server = null;
    ChannelSession.viewsReady = Promise.resolve();
  }
}
