import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CorpsTrialModuleIdx as Idx } from '#net/protocol/CorpsTrialModuleIdx';
import type { CorpsTrialCommands } from './records';

/** The requests of the guild's trial. */
export class CorpsTrialFacade extends BaseNetModule<CorpsTrialCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The guild's secret boss is fought in the same kind of battle. */
  readonly battleLock = new BattleLock(BattleType.CORPS_TRIAL.name);

  readonly netGetBossInfo = this.command(Idx.GET_BOSS_INFO, ['level']);
  readonly netGetRankInfo = this.question(Idx.GET_RAN_INFO, ['level', 'from', 'to']);
  readonly netChallenge = this.command(Idx.CHALLENGE, [], this.battleLock);
  readonly netBuyChallengeTimes = this.command(Idx.BUY_CHALLENGE_TIMES, [], this.battleLock);
  readonly netConvene = this.command(Idx.CONVENE);
  readonly netGetCurLevelBoss = this.question(Idx.GET_CUR_LEVEL_BOSS);
  readonly netViwChallengeRecord = this.question(Idx.VIEW_CHALLENGE_RECORD, ['bossId']);
  readonly netViewAssistanceData = this.question(Idx.VIEW_ASSISTANCE_DATA);
  readonly netAssistance = this.command(Idx.ASSISTANCE, ['ids'], new RequestLock());
  readonly netViewAssistanceRecord = this.question(Idx.VIEW_ASSISTANCE_RECORD);
}
