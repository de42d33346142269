import type { TableRow } from '#tables/core/TableRow';
import { TreasureBoxConfigLO } from '#tables/item/TreasureBoxConfigLO';
import { lateModel } from '../../lateModel';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof TreasureBoxConfigLO>;

/** A treasure box. */
@rewardParser(RewardType.TREASURE_BOX)
export class TreasureBoxParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return lateModel('TreasureBoxModule');
  }

  override get lo(): Row | undefined {
    return TreasureBoxConfigLO.get(this.code);
  }

  override getShowImg(width = 0, height = 0): string {
    // There are no small pictures of boxes.
    return this.icon(this.lo?.rewardIcon, width <= 50 ? 100 : width, height);
  }

  override getTotalNum(): number {
    return this.keeper?.getBoxAmount(this.code) ?? 0;
  }

  override notEnoughHandler(): void {}
}
