import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { DartsModuleIdx as Idx } from '#net/protocol/DartsModuleIdx';
import type { DartsCommands } from './records';

/** The requests of the hidden weapons; the server pushes nothing. */
export class DartsFacade extends BaseNetModule<DartsCommands> {
  static override readonly moduleId = Idx.MODULE;

  /** A press that began before the answer may end after it, when the forge is already at work. */
  protected readonly lotteryLock = new RequestLock({ changesButton: true });

  readonly netInfo = this.command(Idx.INFO);
  readonly netLottery = this.command(Idx.LOTTERY, ['times'], this.lotteryLock);
  /** The same tap takes a weapon off again. */
  readonly netDeploy = this.command(Idx.DEPLOY, ['nowDeploy'], new RequestLock({ changesButton: true }));
  readonly netPreset = this.command(Idx.PRESET, ['changePreset'], new RequestLock());
  readonly netLevelUp = this.command(Idx.LEVEL_UP, ['levelUpMap'], new RequestLock({ changesButton: true }));
  readonly netComposite = this.command(Idx.COMPOSITE, ['costs'], new RequestLock());
  readonly netCompositeFragment = this.command(Idx.COMPOSITE_FRAGMENT, ['compositeFragmentIds'], new RequestLock());
}
