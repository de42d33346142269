import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { PetDungeonModuleIdx as Idx } from '#net/protocol/PetDungeonModuleIdx';
import type { PetDungeonCommands } from './records';

/** The requests of the companion dungeon. */
export class PetDungeonFacade extends BaseNetModule<PetDungeonCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** A run takes one step at a time. */
  private readonly runLock = new BattleLock(BattleType.PET_DUNGEON.name);

  /** A step is on its way. What was chosen with it must not be offered again. */
  get isStepping(): boolean {
    return this.runLock.isLocked;
  }

  readonly netEntry = this.command(Idx.ENTRY, [], this.runLock);
  readonly netSelectSkill = this.command(Idx.SELECT_SKILL, ['index'], this.runLock);
  readonly netNextDay = this.command(Idx.NEXT_DAY, [], this.runLock);
  readonly netExplore = this.command(Idx.EXPLORE, [], this.runLock);
  readonly netFinishEvent = this.command(Idx.FINISH_EVENT, ['paramStr'], this.runLock);
  readonly netChallenge = this.command(Idx.CHALLENGE, [], this.runLock);
  readonly netSelectBuff = this.command(Idx.SELECT_BUFF, ['buffIndex'], this.runLock);
  readonly netSelectPackReward = this.command(Idx.SELECT_PACK_REWARD, ['packIndexs'], this.runLock);
  readonly netOpenBox = this.command(Idx.OPEN_BOX, [], this.runLock);
  readonly netGiveUpCurEvent = this.command(Idx.GIVE_UP_CUR_EVENT, [], this.runLock);
  readonly netSwitchSkill = this.command(Idx.SWITCH_SKILL, ['skillId'], this.runLock);

  readonly netUpgradeAttr = this.command(Idx.UPGRADE_ATTR, ['attr'], new RequestLock());
  readonly netDrawAchievementReward = this.command(Idx.DRAW_ACHIEVEMENT_REWARD, ['achievementId'], new RequestLock());
  readonly netSelectPet = this.command(Idx.SELECT_PET, ['petId']);
  readonly netSavePoint = this.command(Idx.SAVE_POINT, ['point']);
  readonly netReset = this.command(Idx.RESET);
  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO, [], new RequestLock());
}
