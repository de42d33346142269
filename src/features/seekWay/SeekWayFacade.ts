import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { SeekWayModuleIdx as Idx } from '#net/protocol/SeekWayModuleIdx';
import type { SeekWayCommands } from './records';

/** The requests of the seek-way season. */
export class SeekWayFacade extends BaseNetModule<SeekWayCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for all: a purchase is followed at once by the attack or the new opponents that it was made for. */
  readonly battleLock = new BattleLock(BattleType.SEEK_WAY.name);

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netRefreshOpponent = this.command(Idx.REFRESH_OPPONENT, [], this.battleLock);
  readonly netAttack = this.command(Idx.ATTACK_MIRROR, ['opponentId'], this.battleLock);
  readonly netDrawScoreReward = this.command(Idx.DRAW_SCORE_REWARD, ['scoreRewardId'], new RequestLock());
  readonly netBuyAttackTimes = this.command(Idx.BUY_ATTACK_TIMES, ['times'], this.battleLock);
  readonly netBuyRefreshTimes = this.command(Idx.BUY_CHALLENGE_TIMES, ['times'], this.battleLock);
  readonly netDrawRankReward = this.command(Idx.DRAW_RANK_REWARD, [], new RequestLock());
}
