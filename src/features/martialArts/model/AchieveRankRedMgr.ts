import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { AchievementArrival } from '../records';

/** The ranking's model of who was the first to raise each kind. */
export interface FirstAchievements {
  readonly rankType: unknown;
  updateTaskState(arrival: AchievementArrival): void;
  drawAchReward(achievementId: number): void;
  /** 2: somebody has reached it, and its reward waits. */
  getDrawState(baseId: number, achievementId: number): number;
}

/** Tells the ranking's views to look at their red points again. */
@SingletonM
export class AchieveRankRedMgr extends Listener {
  declare static readonly ins: AchieveRankRedMgr;
  static readonly ACH_RED_UPDATE = 'ACH_RED_UPDATE';

  updateRed(): void {
    this.updateModel(AchieveRankRedMgr.ACH_RED_UPDATE);
  }
}
