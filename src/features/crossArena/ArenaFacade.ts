import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { ArenaModuleIdx as Idx } from '#net/protocol/ArenaModuleIdx';
import type { ArenaCommands } from './records';

/** The requests of the cross arena. */
export class ArenaFacade extends BaseNetModule<ArenaCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** A battle brings new opponents: none are bought while one begins. */
  readonly battleLock = new BattleLock(BattleType.CROSS_ARENA.name);

  readonly netGetInfo = this.question(Idx.GET_INFO, [], new RequestLock());
  readonly netRefershMirror = this.command(Idx.REFRESH_MIRROR, [], this.battleLock);
  readonly netAttack = this.command(Idx.ATTACK_MIRROR, ['mirrorId'], this.battleLock);
  readonly netWorship = this.command(Idx.WORSHIP, ['targetId'], new RequestLock());
  readonly netRevenge = this.command(Idx.REVENGE, ['targetId'], this.battleLock);
  readonly netQuickBattle = this.command(Idx.QUICK_BATTLE, ['times'], this.battleLock);
  readonly netDrawAchieveReward = this.command(Idx.DRAW_ACHIEVE_REWARD, ['times'], new RequestLock());
}
