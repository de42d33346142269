import type { TableRow } from '#tables/core/TableRow';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import type { Expiries } from '../../player/PlayerRecord';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof IconConfigLO>;

/** A head. */
@rewardParser(RewardType.ICON)
export class IconRewardParser extends DressRewardParser<Row> {
  override get lo(): Row | undefined {
    return IconConfigLO.get(this.code);
  }

  protected override get owned(): Expiries {
    return this.keeper.icons;
  }

  override getShowImg(): string {
    return this.lo?.URL ?? '';
  }
}
