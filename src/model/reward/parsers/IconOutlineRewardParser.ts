import type { TableRow } from '#tables/core/TableRow';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import type { Expiries } from '../../player/PlayerRecord';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof IconOutLineConfigLO>;

/** A frame of heads. */
@rewardParser(RewardType.ICON_OUTLINE)
export class IconOutlineRewardParser extends DressRewardParser<Row> {
  override get lo(): Row | undefined {
    return IconOutLineConfigLO.get(this.code);
  }

  protected override get owned(): Expiries {
    return this.keeper.iconsOutLines;
  }

  override getShowImg(): string {
    return this.lo?.itemIcon ?? '';
  }
}
