import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { DharmaModuleIdx as Idx } from '#net/protocol/DharmaModuleIdx';
import type { DharmaCommands } from './records';

/** The requests of the Bodhidharma trial. */
export class DharmaFacade extends BaseNetModule<DharmaCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netChallenge = this.command(Idx.CHALLENGE, [], new BattleLock(BattleType.DHARMA.name));
  readonly netDrawWareReward = this.command(Idx.DRAW_REWARD, ['waveIds'], new RequestLock());
}
