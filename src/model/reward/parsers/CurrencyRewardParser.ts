import { RewardItemLO } from '#tables/RewardItemLO';
import { CurrencyMgr } from '../../wallet/CurrencyMgr';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = NonNullable<ReturnType<typeof RewardItemLO.get>>;

/** Money. */
@rewardParser(RewardType.CURRENCY)
export class CurrencyRewardParser extends KeptRewardParser<Row> {
  protected override readonly keeper = '';

  override get lo(): Row | undefined {
    return RewardItemLO.get(`${this.type}_${this.code}`);
  }

  override getTotalNum(): number {
    return CurrencyMgr.ins.deduceNumByCode(this.code);
  }

  protected override get model(): CurrencyMgr {
    return CurrencyMgr.ins;
  }
}
