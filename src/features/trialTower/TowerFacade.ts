import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { TowerModuleIdx as Idx } from '#net/protocol/TowerModuleIdx';
import type { TowerCommands } from './records';

/** The requests of the trial tower. */
export class TowerFacade extends BaseNetModule<TowerCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly battleLock = new BattleLock(BattleType.TOWER.name);

  readonly netAttack = this.command(Idx.ATTACK, ['levelId'], this.battleLock);
  readonly netOverwhelmingly = this.command(Idx.OVERWHELMINGLY, ['toLevelId'], this.battleLock);
  readonly netDrawNodeReward = this.command(Idx.DRAW_NODE, ['levelId'], new RequestLock());
  readonly netSweep = this.command(Idx.SWEEP, ['times'], new RequestLock());
  readonly netGetTowerInfo = this.command(Idx.GET_TOWER_INFO);
  readonly netGetTowerLvInfo = this.command(Idx.GET_TOWER_LV_INFO, ['levelId']);
}
