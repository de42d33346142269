import { ItemWindows } from '#model/bag/ItemWindows';
import { RewardHooks } from '#model/reward/RewardHooks';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { SystemModule } from '#model/system/SystemModule';

/** What the models keep outside their singletons, and what their windows have filled. */
export function resetModel(): void {
  SystemModule.stopAsking();
  RewardShowModule.reset();
  RewardModel.openTips = null;
  RewardHooks.reset();
  ItemWindows.reset();
}
