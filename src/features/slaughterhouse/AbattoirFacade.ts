import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { AbattoirModuleIdx as Idx } from '#net/protocol/AbattoirModuleIdx';
import type { AbattoirCommands } from './records';

/** The requests of the slaughterhouse. */
export class AbattoirFacade extends BaseNetModule<AbattoirCommands> {
  static override readonly moduleId = Idx.MODULE;

  /** A victory brings new opponents: none are bought while a battle begins. */
  protected readonly battleLock = new BattleLock(BattleType.ABATTOIR.name);

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO, [], new RequestLock());
  readonly netGetOpponentInfo = this.question(Idx.GET_OPPONENT_INFO, [], new RequestLock());
  readonly netRefreshOpponent = this.command(Idx.REFRESH_OPPONENT, [], this.battleLock);
  readonly netChallengeOpponent = this.command(Idx.CHALLENGE_OPPONENT, ['rank'], this.battleLock);
  readonly netSweep = this.command(Idx.SWEEP, ['times'], new RequestLock());
  readonly netViewRecords = this.command(Idx.VIEW_RECORDS);
  readonly netDrawStageReward = this.command(Idx.DRAW_STAGE_REWARD, ['rank'], new RequestLock());
  readonly netDrawTaskReward = this.command(Idx.DRAW_TASK_REWARD, ['taskId'], new RequestLock());
}
