import { OperationConfigVo } from '#framework/device/OperationConfigVo';
import type { ServerListContent, ServerVo } from './ServerListContent';

/** What the channel's login has found out. `SdkFacade` offers it to the rest of the client. */
export class ChannelSession {
  static account = new OperationConfigVo();
  /** The last server list that arrived. */
  static serverList: ServerListContent | null = null;
  /** The server that the player enters. */
  static server: ServerVo | null = null;
  /** The login begins before its views can be shown. */
  static viewsReady: Promise<void> = Promise.resolve();

  static reset(): void {
    ChannelSession.account = new OperationConfigVo();
    ChannelSession.serverList = null;
    ChannelSession.server = null;
    ChannelSession.viewsReady = Promise.resolve();
  }
}
