import { SdkFacade } from '#login/channel/SdkFacade';
import { PlayerModule } from '#model/player/PlayerModule';
import { SmallRoutineType } from './kinds';

/** How the host last opened the game; nothing on hosts without a sidebar. */
export function launchOptions() {
  return SdkFacade.getModel?.getLaunchOptionsSync?.();
}

export function isSidebarRewardDrawn(): boolean {
  return (PlayerModule.ins.playerLoginInfo.smallRoutineRewardInfos[SmallRoutineType.DOUYIN_SIDEBAR] ?? 0) > 0;
}
