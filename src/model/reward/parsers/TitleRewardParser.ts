import type { TableRow } from '#tables/core/TableRow';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';
import type { Expiries } from '../../player/PlayerRecord';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof TitleConfigLO>;

/** A title. */
@rewardParser(RewardType.TITLE)
export class TitleRewardParser extends DressRewardParser<Row> {
  override get lo(): Row | undefined {
    return TitleConfigLO.get(this.code);
  }

  protected override get owned(): Expiries {
    return this.keeper.titles;
  }

  override getShowImg(): string {
    return this.lo?.rewardIcon ?? '';
  }
}
