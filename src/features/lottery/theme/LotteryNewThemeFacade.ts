import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { LotteryNewThemeModuleIdx as Idx } from '#net/protocol/LotteryNewThemeModuleIdx';
import type { ThemeCommands } from './records';

/** The requests of the themed lottery. */
export class LotteryNewThemeFacade extends BaseNetModule<ThemeCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for both requests: no draw goes out while its grand prize is being changed. */
  protected readonly lock = new RequestLock();

  readonly netSelectGrand = this.command(Idx.SELECT_GRAND, ['activityId', 'grandId'], this.lock);
  readonly netLottery = this.command(Idx.LOTTERY, ['activityId', 'times'], this.lock);
}
