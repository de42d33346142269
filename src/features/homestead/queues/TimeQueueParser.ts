import { ListedRewardParser } from '#model/reward/parsers/ListedRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import { TimeQueueModule } from './TimeQueueModule';

/** A queue of the homestead. */
@rewardParser(RewardType.TIME_QUEUE)
export class TimeQueueParser extends ListedRewardParser {
  protected override get keeper(): TimeQueueModule {
    return TimeQueueModule.ins;
  }

  override getName(): string {
    return this.lo?.name ?? `TIME_QUEUE${this.code}`;
  }

  override getTotalNum(): number {
    return this.keeper.hasQueueNum();
  }

  override checkCost(): boolean {
    return true;
  }
}
