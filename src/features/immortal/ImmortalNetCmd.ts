import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { ImmortalFacade } from './ImmortalFacade';
import { ImmortalModule } from './ImmortalModule';
import type { BattleMap } from './records';

/** What the player does with immortals. Only a good reply reaches the model. */
@SingletonM
export class ImmortalNetCmd extends ImmortalFacade {
  declare static readonly ins: ImmortalNetCmd;

  getInfo(): void {
    this.netGetInfo((info) => {
      if (info) ImmortalModule.ins.updateLoginlInfo(info);
    });
  }

  unlock(immortalId: number, onDone?: () => void): void {
    this.netUnlock(immortalId, (unlocked) => {
      if (!unlocked) return;
      ImmortalModule.ins.updateUnlockInfo(unlocked);
      onDone?.();
    });
  }

  /** `gifts` are counts by item id. */
  givingGift(immortalId: number, gifts: Record<string, number>, onDone?: () => void): void {
    if (this.inviting.isLocked) return;
    this.netGivingGift(immortalId, gifts, (given) => {
      if (given) ImmortalModule.ins.updateGivingGift(given, onDone);
    });
  }

  drawLevelReward(immortalId: number, levels: readonly number[]): void {
    this.netDrawLevelReward(immortalId, levels, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      ImmortalModule.ins.updateDrawLevelReward(immortalId, levels);
    });
  }

  battle(battleMap: BattleMap): void {
    this.netBattle(battleMap, () => ImmortalModule.ins.updateBattle(battleMap));
  }

  // The model keeps nothing of duels and travels.

  fight(immortalId: number, level: number): void {
    this.netFight(immortalId, level);
  }

  adventure(adventureId: number, immortalId: number): void {
    this.netAdventure(adventureId, immortalId);
  }

  drawAdventure(travelId: Id): void {
    this.netDrawAdventure(travelId);
  }

  callBack(travelId: Id): void {
    this.netCallBack(travelId);
  }
}
