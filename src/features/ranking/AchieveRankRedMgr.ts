import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';

/** Tells the rankings of cards that a first achievement has been reached or claimed. */
@SingletonM
export class AchieveRankRedMgr extends Listener {
  declare static readonly ins: AchieveRankRedMgr;
  static readonly ACH_RED_UPDATE = 'ACH_RED_UPDATE';

  updateRed(): void {
    this.updateModel(AchieveRankRedMgr.ACH_RED_UPDATE);
  }
}
