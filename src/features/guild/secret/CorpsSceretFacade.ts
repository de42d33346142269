import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CorpsSceretModuleIdx as Idx } from '#net/protocol/CorpsSceretModuleIdx';
import { CorpsTrialNetCmd } from '../trial/CorpsTrialNetCmd';
import type { CorpsSecretCommands } from './records';

/** The requests of the guild's secret boss. */
export class CorpsSceretFacade extends BaseNetModule<CorpsSecretCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** Its battles are of the trial's kind. */
  readonly battleLock = CorpsTrialNetCmd.ins.battleLock;

  readonly netGetInfo = this.question(Idx.GET_SCERET_INFO);
  readonly netAttack = this.command(Idx.ATTACK, [], this.battleLock);
  readonly netOpenSceret = this.command(Idx.OPEN_SCERET, [], this.battleLock);
  readonly netDrawSegReward = this.command(Idx.DRAW_SEG_REWARD, ['boxId'], new RequestLock());
  readonly netBuyAttackTimes = this.command(Idx.BUY_ATTACK_TIMES, ['times'], this.battleLock);
  readonly netGetRankList = this.question(Idx.GET_RANK_LIST);
}
