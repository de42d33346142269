import { App } from '#framework/App';
import type { TableRow } from '#tables/core/TableRow';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { IntegralModule } from '../../wallet/IntegralModule';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof IntegralConfigLO>;

/** Points of one kind. */
@rewardParser(RewardType.INTEGRAL)
export class IntegralRewardParser extends KeptRewardParser<Row> {
  protected override get keeper(): IntegralModule {
    return IntegralModule.ins;
  }

  override get lo(): Row | undefined {
    const row = IntegralConfigLO.get(this.code);
    if (!row) App.tips.toast(`IntegralConfigLO表中找不到id为${this.code}`);
    return row;
  }

  /** Whether the player can hold no more points. */
  get isFull(): boolean {
    return !!this.lo && this.lo.limit === this.getTotalNum();
  }

  getHistory(): number {
    return this.keeper.getHistoryAmount(this.code);
  }

  override getTotalNum(): number {
    return this.keeper.getAmount(this.code);
  }
}
