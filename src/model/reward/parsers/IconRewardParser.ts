import type { TableRow } from '#tables/core/TableRow';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { DressKind } from '../../player/DressKind';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof IconConfigLO>;

/** A portrait as a reward. */
@rewardParser(RewardType.ICON)
export class IconRewardParser extends DressRewardParser<Row> {
  protected override readonly kind = DressKind.ICON;

  override get lo(): Row | undefined {
    return IconConfigLO.get(this.code);
  }

  override getShowImg(): string {
    return this.lo?.URL ?? '';
  }
}
