import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { WingModuleIdx as Idx } from '#net/protocol/WingModuleIdx';
import type { WingCommands } from './records';

/** The requests of the wing. */
export class WingFacade extends BaseNetModule<WingCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** After a step that puts another price under the finger, this lock stays shut until that can be seen. */
  protected readonly spending = new RequestLock({ timeoutMs: 2000 });

  readonly netWingUpLv = this.command(Idx.WING_UP_LV, ['times'], this.spending);
  readonly netWingUpStage = this.command(Idx.WING_UP_STAGE, [], this.spending);
  readonly netLevelUpSkin = this.command(Idx.LEVEL_UP_SKIN, ['skinId'], this.spending);
  readonly netUnlockSkin = this.command(Idx.UNLOCK_SKIN, ['skinId'], this.spending);
  readonly netWearSkin = this.command(Idx.WEAR_SKIN, ['skinId'], new RequestLocks());
  readonly netImbue = this.command(Idx.IMBUE, ['type'], this.spending);
  readonly netOneKeyImbue = this.command(Idx.ONE_KEY_IMBUE, [], this.spending);
}
