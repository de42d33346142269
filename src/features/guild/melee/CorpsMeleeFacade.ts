import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CorpsMeleeModuleIdx as Idx } from '#net/protocol/CorpsMeleeModuleIdx';
import type { CorpsMeleeCommands } from './records';

/** The requests of the guild melee: opponents are matched, fought and avenged, and achievements paid. */
export class CorpsMeleeFacade extends BaseNetModule<CorpsMeleeCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly battleLock = new BattleLock(BattleType.CORPS_MELEE.name);
  private readonly claimLock = new RequestLock();

  readonly netGetModuleInfo = this.command(Idx.GET_MODULE_INFO);
  readonly netMatch = this.command(Idx.MATCH);
  readonly netBuyBuff = this.command(Idx.BUY_BUFF, ['buffId'], this.claimLock);
  readonly netChallenge = this.command(Idx.CHALLENGE, ['opponentId'], this.battleLock);
  readonly netDrawPlayerAchieveReward = this.command(Idx.DRAW_PLAYER_ACHIEVE_REWARD, ['achieveId'], this.claimLock);
  readonly netDrawCorpsAchieveReward = this.command(Idx.DRAW_CORPS_ACHIEVE_REWARD, ['achieveId'], this.claimLock);
  readonly netDrawPlayerRankReward = this.command(Idx.DRAW_PLAYER_RANK_REWARD, [], this.claimLock);
  readonly netDrawCorpsRankReward = this.command(Idx.DRAW_CORPS_RANK_REWARD, [], this.claimLock);
  readonly netGetGlobalRecord = this.command(Idx.GET_GLOBAL_RECORD);
  readonly netGetCorpsRecord = this.command(Idx.GET_CORPS_RECORD);
  readonly netRevenge = this.command(Idx.REVENGE, ['corpsId'], this.battleLock);
}
