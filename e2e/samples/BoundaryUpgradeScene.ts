import { BannerMsgMgr } from '#main/tasks/banner/BannerMsgMgr';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryUpgradeScene } from '#main/tasks/realm/view/BoundaryUpgradeScene';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import type { Sample } from '../Sample';

/** The highest realm is celebrated, under the banner of the task that asked for it. */
export const sample: Sample = async ({ login }) => {
  await login();
  while (BoundaryModule.ins.nextBoundaryConfig) BoundaryModule.ins.upBoundary();
  BoundaryUpgradeScene.openUI();
  BannerMsgMgr.show({ taskId: TaskTrunkConfigLO.getLast()?.eventId ?? 0 });
};
