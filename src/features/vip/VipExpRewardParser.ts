import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { RewardItemLO } from '#tables/item/RewardItemLO';
import { VipModule } from './VipModule';

type Row = TableRow<typeof RewardItemLO>;

/** Experience of the VIP level; it is shown nowhere. */
@rewardParser(RewardType.VIP_EXP)
export class VipExpRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return VipModule.ins;
  }

  override get lo(): Row | undefined {
    return RewardItemLO.getDefault();
  }

  override getName(): string {
    return '';
  }

  override getShowImg(): string {
    return '';
  }

  override getQuality(): number {
    return 0;
  }

  override getDescription(): string {
    return '';
  }

  override getTotalNum(): number {
    return 0;
  }

  override clickHandler(): void {}

  override notEnoughHandler(): void {}
}
