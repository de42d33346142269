import { pageGlobals } from '#engine/host/HostPage';
import { SdkFacade } from '../channel/SdkFacade';

/** The player's account on the chosen server: "<user>.<agent>_<server>". Testers may set another server's number. */
export function accountText(): string {
  const server = pageGlobals.loginDebugServerId ?? SdkFacade.curServerVo?.id;
  return `${SdkFacade.operationConfigVo.uid}.${SdkFacade.channelObj?.agent}_${server}`;
}
