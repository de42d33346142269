import type { Id } from '#framework/Commands';
import { SingletonM } from '#framework/decorators';
import { onClaimed } from '#model/reward/onClaimed';
import { ImmortalFacade } from './ImmortalFacade';
import { ImmortalModule } from './ImmortalModule';
import type { BattleMap } from './records';

/** What the player does with immortals. Only a good reply reaches the model. */
@SingletonM
export class ImmortalNetCmd extends ImmortalFacade {
  declare static readonly ins: ImmortalNetCmd;

  getInfo(): void {
    this.netGetInfo(({ code, content }) => {
      if (code === 0 && content) ImmortalModule.ins.updateLoginlInfo(content);
    });
  }

  unlock(immortalId: number, onDone?: () => void): void {
    this.netUnlock(immortalId, ({ code, content }) => {
      if (code !== 0 || !content) return;
      ImmortalModule.ins.updateUnlockInfo(content);
      onDone?.();
    });
  }

  /** `gifts` are counts by item id. */
  givingGift(immortalId: number, gifts: Record<string, number>, onDone?: () => void): void {
    this.netGivingGift(immortalId, gifts, ({ code, content }) => {
      if (code === 0 && content) ImmortalModule.ins.updateGivingGift(content, onDone);
    });
  }

  drawLevelReward(immortalId: number, levels: readonly number[]): void {
    this.netDrawLevelReward(
      immortalId,
      levels,
      onClaimed(() => ImmortalModule.ins.updateDrawLevelReward(immortalId, levels)),
    );
  }

  battle(battleMap: BattleMap): void {
    this.netBattle(battleMap, (code) => {
      if (code === 0) ImmortalModule.ins.updateBattle(battleMap);
    });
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
