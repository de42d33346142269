import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { DartsModuleIdx as Idx } from '#net/protocol/DartsModuleIdx';
import type { DartsCommands } from './records';

/** The requests of the hidden weapons; the server pushes nothing. */
export class DartsFacade extends BaseNetModule<DartsCommands> {
  static override readonly moduleId = Idx.MODULE;

  protected readonly lotteryLock = new RequestLock();

  readonly netInfo = this.commandWithReply(Idx.INFO);
  readonly netLottery = this.commandWithReply(Idx.LOTTERY, ['times'], this.lotteryLock);
  readonly netDeploy = this.commandWithReply(Idx.DEPLOY, ['nowDeploy'], new RequestLock());
  readonly netPreset = this.commandWithReply(Idx.PRESET, ['changePreset'], new RequestLock());
  readonly netLevelUp = this.commandWithReply(Idx.LEVEL_UP, ['levelUpMap'], new RequestLock());
  readonly netComposite = this.commandWithReply(Idx.COMPOSITE, ['costs'], new RequestLock());
  readonly netCompositeFragment = this.commandWithReply(
    Idx.COMPOSITE_FRAGMENT,
    ['compositeFragmentIds'],
    new RequestLock(),
  );
}
