import { BannerMsgMgr } from '#main/tasks/banner/BannerMsgMgr';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryUpgradeScene } from '#main/tasks/realm/view/BoundaryUpgradeScene';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import type { Sample } from '../Sample';

/** The highest realm is celebrated. The banner of the task that asked for it waits until a tap has closed it. */
export const sample: Sample = async ({ login }) => {
  await login();
  while (BoundaryModule.ins.nextBoundaryConfig) BoundaryModule.ins.upBoundary();
  RewardShowModule.Open(BoundaryUpgradeScene, false, null, LayerType.UI_UP);
  BannerMsgMgr.show({ taskId: TaskTrunkConfigLO.getLast()?.eventId ?? 0 });
};
