import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { CavernModuleIdx as Idx } from '#net/protocol/CavernModuleIdx';
import type { CavernCommands } from './records';

/** The requests of the cavern. */
export class CavernFacade extends BaseNetModule<CavernCommands> {
  static override readonly moduleId = Idx.MODULE;
  readonly videoLock = new RequestLock();

  readonly netGetInfo = this.command(Idx.GET_INFO);
  readonly netEnterGame = this.command(Idx.ENTER_GAME, [], new RequestLock());
  /** `CavernMgr` lets one tap be reported at a time. */
  readonly netMove = this.command(Idx.MOVE, ['points', 'targetPoint']);
  readonly netChoice = this.command(Idx.CHOICE, ['point', 'param'], new BattleLock(BattleType.CAVERN.name));
  readonly netEnterNext = this.command(Idx.ENTER_NEXT, ['targetPoint'], new RequestLock());
  readonly netDrawAdvertisement = this.command(Idx.DRAW_ADVERTISEMENT, [], this.videoLock);
}
