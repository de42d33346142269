import { CurrencyMgr } from '../../wallet/CurrencyMgr';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ListedRewardParser } from './ListedRewardParser';

/** Money as a reward or a price. */
@rewardParser(RewardType.CURRENCY)
export class CurrencyRewardParser extends ListedRewardParser {
  protected override get keeper(): CurrencyMgr {
    return CurrencyMgr.ins;
  }

  override getTotalNum(): number {
    return this.keeper.deduceNumByCode(this.code);
  }
}
