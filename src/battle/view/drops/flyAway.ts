import type { NodeLike } from '#engine/scene/Component';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { FlyPlanType, FlyRewardTag } from '#model/fly/flyTypes';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { isIdleWatched } from '../idle/isIdleWatched';

/** Makes the reward fly to its place. Drops of the idle battle only do so while the player can see it. */
export async function flyAway(reward: RewardRecord, from: NodeLike | readonly NodeLike[]): Promise<void> {
  if (reward.meta === FlyRewardTag.__HANG_UP_FLY_REWARD_TAG && !isIdleWatched()) return;
  await CommonFlyEffect.PlayOnce(reward, from, FlyPlanType.HANG);
}
