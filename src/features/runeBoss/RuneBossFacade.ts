import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RuneBossModuleIdx as Idx } from '#net/protocol/RuneBossModuleIdx';
import type { RuneBossCommands } from './records';

/** The requests of the rune bosses. */
export class RuneBossFacade extends BaseNetModule<RuneBossCommands> {
  static override readonly moduleId = Idx.MODULE;
  readonly battleLock = new BattleLock(BattleType.RUNE_DUNGEON_CROSS.name);

  readonly netAttack = this.command(Idx.ATTACK, ['bossId'], this.battleLock);
  readonly netSwap = this.command(Idx.SWAP, ['bossId'], this.battleLock);
  readonly netBuyChallengeItem = this.command(Idx.BUY_CHALLENGE_ITEM, ['amount'], this.battleLock);
  readonly netOneKeyDrawDamageReward = this.command(Idx.ONE_KEY_DRAW_DAMAGE_REWARD, [], new RequestLock());
}
