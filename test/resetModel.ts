import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { SystemModule } from '#model/system/SystemModule';

/** Resets what the models keep outside their singletons. */
export function resetModel(): void {
  SystemModule.stopAsking();
  RewardShowModule.reset();
}
