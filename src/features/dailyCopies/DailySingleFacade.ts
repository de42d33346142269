import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { DailySingleModuleIdx as Idx } from '#net/protocol/DailySingleModuleIdx';
import type { DailyCopiesCommands } from './records';

/** The requests of the daily copies. */
export class DailySingleFacade extends BaseNetModule<DailyCopiesCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly battleLock = new BattleLock(BattleType.DAILY_SINGLE.name);
  readonly sweepLock = new RequestLock();

  readonly netEnter = this.command(Idx.COMMAND_ENTER, ['chapter'], this.battleLock);
  readonly netAttack = this.command(Idx.COMMAND_ATTACK, ['chapter', 'viewAd'], this.battleLock);
  readonly netSweep = this.command(Idx.COMMAND_SWEEP, ['chapter', 'viewAd'], this.sweepLock);
}
