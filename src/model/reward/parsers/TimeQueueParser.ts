import { lateModel } from '../../lateModel';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ListedRewardParser } from './ListedRewardParser';

/** A queue of the homestead. */
@rewardParser(RewardType.TIME_QUEUE)
export class TimeQueueParser extends ListedRewardParser {
  protected override get keeper() {
    return lateModel('TimeQueueModule');
  }

  override getName(): string {
    return this.lo?.name ?? `TIME_QUEUE${this.code}`;
  }

  override getTotalNum(): number {
    return this.keeper?.hasQueueNum() ?? 0;
  }

  override checkCost(): boolean {
    return true;
  }
}
