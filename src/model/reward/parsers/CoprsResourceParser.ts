import { lateModel } from '../../lateModel';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ListedRewardParser } from './ListedRewardParser';

/** Activity points of the guild. They are never spent here. */
@rewardParser(RewardType.CORPS_RESOURCE)
export class CoprsResourceParser extends ListedRewardParser {
  protected override get keeper() {
    return lateModel('CorpsModule');
  }

  override getName(): string {
    return this.lo?.name ?? `CORPS_RESOURCE${this.code}`;
  }

  override getTotalNum(): number {
    return this.keeper?.corpsVo?.dailyActive ?? 0;
  }

  override checkCost(): boolean {
    return true;
  }
}
