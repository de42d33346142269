import { RewardItemLO } from '#tables/RewardItemLO';
import { PlayerModule } from '../../player/PlayerModule';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = NonNullable<ReturnType<typeof RewardItemLO.get>>;

/** Experience. A cost of it changes nothing. */
@rewardParser(RewardType.EXP)
export class ExpRewardParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'PlayerModule';

  override get lo(): Row | undefined {
    return RewardItemLO.get(`${this.type}_${this.code}`);
  }

  override getQuality(): number {
    return this.lo?.quality ?? 2;
  }

  override getTotalNum(): number {
    return PlayerModule.ins.exe;
  }

  protected override writeIn(): void {
    if (this.reward) PlayerModule.ins.writeReward(this.reward);
  }
}
