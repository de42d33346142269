import { pageGlobals } from '#engine/host/HostPage';
import { LoginInfoSteps } from '#login/account/LoginInfoSteps';
import { ChannelSession } from '#login/channel/ChannelSession';
import { hostFrame, parentPage } from '#login/channel/HostFrame';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { LoadDescriptTask } from '#login/flow/LoadDescriptTask';
import { LoginLoads } from '#login/flow/LoginLoads';
import { MustResLoadTask } from '#login/flow/MustResLoadTask';
import { SplashView } from '#login/flow/view/SplashView';
import { LoginHooks } from '#login/LoginHooks';
import { DotMgr } from '#login/report/DotMgr';
import { LoginInitTask } from '#login/report/LoginInitTask';

/** The login's part of `resetGame`. */
export function resetLogin(): void {
  LoginInitTask.reset();
  SplashView.close();
  LoginHooks.reset();
  LoginInfoSteps.reset();
  EnterGameSteps.reset();
  LoginLoads.reset();
  MustResLoadTask.reset();
  LoadDescriptTask.reset();
  ChannelSession.reset();
  hostFrame.current = parentPage;
  DotMgr.enable = false;
  pageGlobals.loginDebugServerId = undefined;
}
