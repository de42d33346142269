import { RewardItemLO } from '#tables/RewardItemLO';
import { lateModel } from '../../lateModel';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = NonNullable<ReturnType<typeof RewardItemLO.get>>;

/** Activity points of the guild. They are never spent here. */
@rewardParser(RewardType.CORPS_RESOURCE)
export class CoprsResourceParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'CorpsModule';

  override get lo(): Row | undefined {
    return RewardItemLO.get(`${this.type}_${this.code}`);
  }

  get rewardItem(): Row | undefined {
    return this.lo;
  }

  override getName(): string {
    return this.lo?.name ?? `CORPS_RESOURCE${this.code}`;
  }

  override getTotalNum(): number {
    return lateModel<{ corpsVo: { dailyActive: number } }>(this.keeper)?.corpsVo?.dailyActive ?? 0;
  }

  override checkCost(): boolean {
    return true;
  }
}
