import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';

/** Shown at once: the window that sold it may itself stand in the queue of pop-ups. */
export function showBought(rewards: readonly RewardRecord[] | undefined): void {
  RewardListScene.openTips(rewards, { isForced: true });
}
