import type { NodeLike } from '#engine/scene/Component';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { FlyPlanType, FlyRewardTag } from '#model/fly/flyTypes';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { isIdleWatched } from '../idle/isIdleWatched';

/** From the ground to where it is kept. What the idle battle has dropped sets off only while it is watched. */
export async function flyAway(reward: RewardRecord, from: NodeLike | readonly NodeLike[]): Promise<void> {
  if (reward.meta === FlyRewardTag.__HANG_UP_FLY_REWARD_TAG && !isIdleWatched()) return;
  await CommonFlyEffect.PlayOnce(reward, from, FlyPlanType.HANG);
}
