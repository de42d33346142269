import { lateModel } from '../../lateModel';
import type { RewardKeeper } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ListedRewardParser } from './ListedRewardParser';

interface TimeQueues extends RewardKeeper {
  hasQueueNum(): number;
}

/** A queue of the homestead. */
@rewardParser(RewardType.TIME_QUEUE)
export class TimeQueueParser extends ListedRewardParser {
  protected override get keeper(): TimeQueues | undefined {
    return lateModel<TimeQueues>('TimeQueueModule');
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
