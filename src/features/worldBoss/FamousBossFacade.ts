import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';
import type { FamousBossCommands } from './records';

/** The requests of the world boss. */
export class FamousBossFacade extends BaseNetModule<FamousBossCommands> {
  static override readonly moduleId = Idx.MODULE;
  protected readonly attackLock = new BattleLock(BattleType.FAMOUS_BOSS_PVE.name);

  readonly netInfo = this.question(Idx.INFO);
  readonly netEnter = this.command(Idx.ENTER);
  readonly netAttackBoss = this.command(Idx.ATTACK_BOSS, [], this.attackLock);
  readonly netAttackPvp = this.command(Idx.ATTACK_PVP, ['target'], new RequestLock());
  readonly netRevive = this.command(Idx.REVIVE, [], new RequestLock());
}
