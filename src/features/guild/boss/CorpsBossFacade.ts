import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CorpsBossModuleIdx as Idx } from '#net/protocol/CorpsBossModuleIdx';
import type { CorpsBossCommands } from './records';

/** The requests of the guild's boss. */
export class CorpsBossFacade extends BaseNetModule<CorpsBossCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netAssistFight = this.command(Idx.ASSIST_FIGHT, ['times'], new RequestLock());
  readonly netChallenge = this.command(Idx.CHALLENGE, [], new BattleLock(BattleType.CORPS_BOSS.name));
  readonly netViewBox = this.question(Idx.VIEW_BOX);
  readonly netDrawBoxReward = this.command(Idx.DRAW_BOX_REWARD, [], new RequestLock());
  readonly netDrawAchieveReward = this.command(Idx.DRAW_ACHIEVE_REWARD, ['ids'], new RequestLock());
  readonly netGetRecords = this.question(Idx.GET_RECORD);
}
