import { RewardItemLO } from '#tables/RewardItemLO';
import { lateModel } from '../../lateModel';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = NonNullable<ReturnType<typeof RewardItemLO.get>>;

/** A queue of the homestead. */
@rewardParser(RewardType.TIME_QUEUE)
export class TimeQueueParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'TimeQueueModule';

  override get lo(): Row | undefined {
    return RewardItemLO.get(`${this.type}_${this.code}`);
  }

  get rewardItem(): Row | undefined {
    return this.lo;
  }

  override getName(): string {
    return this.lo?.name ?? `TIME_QUEUE${this.code}`;
  }

  override getTotalNum(): number {
    return lateModel<{ hasQueueNum: number }>(this.keeper)?.hasQueueNum ?? 0;
  }

  override checkCost(): boolean {
    return true;
  }
}
