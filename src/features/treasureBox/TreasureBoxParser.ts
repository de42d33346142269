import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { TreasureBoxConfigLO } from '#tables/treasureBox/TreasureBoxConfigLO';
import { TreasureBoxModule } from './TreasureBoxModule';

type Row = TableRow<typeof TreasureBoxConfigLO>;

/** A treasure box. */
@rewardParser(RewardType.TREASURE_BOX)
export class TreasureBoxParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return TreasureBoxModule.ins;
  }

  override get lo(): Row | undefined {
    return TreasureBoxConfigLO.get(this.code);
  }

  override getShowImg(width = 0, height = 0): string {
    // There are no small pictures of boxes.
    return this.icon(this.lo?.rewardIcon, width <= 50 ? 100 : width, height);
  }

  override getTotalNum(): number {
    return this.keeper.getBoxAmount(this.code);
  }

  override notEnoughHandler(): void {}
}
