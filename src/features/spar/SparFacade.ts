import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { SparModuleIdx as Idx } from '#net/protocol/SparModuleIdx';
import type { SparCommands } from './records';

/** The requests of the spars. */
export class SparFacade extends BaseNetModule<SparCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netInitiateSpar = this.command(Idx.INITIATE_SPAR, [], new RequestLock());
  readonly netSpar = this.command(Idx.SPAR, ['sparId'], new BattleLock(BattleType.SPAR.name));
  readonly netDrawReward = this.command(Idx.DRAW_REWARD, ['sparId'], new RequestLock());
}
