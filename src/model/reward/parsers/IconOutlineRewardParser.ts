import type { TableRow } from '#tables/core/TableRow';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { PlayerDressType } from '../../player/PlayerDressType';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof IconOutLineConfigLO>;

/** A frame of heads. */
@rewardParser(RewardType.ICON_OUTLINE)
export class IconOutlineRewardParser extends DressRewardParser<Row> {
  protected override readonly kind = PlayerDressType.OUTLINE;

  override get lo(): Row | undefined {
    return IconOutLineConfigLO.get(this.code);
  }

  override get iconScale(): number {
    return 0.5;
  }

  override getShowImg(): string {
    return this.lo?.itemIcon ?? '';
  }
}
