import { PlayerModule } from '../../player/PlayerModule';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ListedRewardParser } from './ListedRewardParser';

/** Experience. A cost of it changes nothing. */
@rewardParser(RewardType.EXP)
export class ExpRewardParser extends ListedRewardParser {
  protected override get keeper(): PlayerModule {
    return PlayerModule.ins;
  }

  override getQuality(): number {
    return this.lo?.quality ?? 2;
  }

  override getTotalNum(): number {
    return this.keeper.exe;
  }
}
