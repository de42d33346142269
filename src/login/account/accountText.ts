import { pageGlobals } from '#engine/host/HostPage';
import { SdkFacade } from '../channel/SdkFacade';

/** The player on the chosen server: "<user>.<agent>_<server>". Testers may put another server's number into it. */
export function accountText(): string {
  const server = pageGlobals.loginDebugServerId ?? SdkFacade.curServerVo?.id;
  return `${SdkFacade.operationConfigVo.uid}.${SdkFacade.channelObj?.agent}_${server}`;
}
