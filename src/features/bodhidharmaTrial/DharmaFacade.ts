import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { DharmaModuleIdx as Idx } from '#net/protocol/DharmaModuleIdx';
import type { DharmaCommands } from './records';

/** The requests of the Bodhidharma trial. */
export class DharmaFacade extends BaseNetModule<DharmaCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** Keeps back a second tap: the window stays open for the next slot, with another move under the finger. */
  private readonly moveLock = new RequestLock({ changesButton: true });

  /** Keeps back a second tap, which would pay: after the free refreshes the next ones have a price. */
  readonly refreshLock = new RequestLock({ changesButton: true });
  readonly netRefreshMa = this.command(Idx.REFRESH, [], this.refreshLock);
  readonly netChallenge = this.command(Idx.CHALLENGE, [], new BattleLock(BattleType.DHARMA.name));
  /** A second lineup, made from the old one, would undo the first. */
  readonly netDeploy = this.command(Idx.DEPLOY, ['deployParam'], new RequestLock());
  readonly netZhaoShiUse = this.command(Idx.ZHAOSHI_USE, ['zhaoShiId2MaId'], this.moveLock);
  readonly netZhaoShiTakeOff = this.command(Idx.ZHAOSHI_TAKE_OFF, ['zhaoShiIds'], this.moveLock);
  readonly netDrawWareReward = this.command(Idx.DRAW_REWARD, ['waveIds'], new RequestLock());
}
