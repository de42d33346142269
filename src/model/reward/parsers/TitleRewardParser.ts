import type { TableRow } from '#tables/core/TableRow';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';
import { PlayerDressType } from '../../player/PlayerDressType';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof TitleConfigLO>;

/** A title as a reward. */
@rewardParser(RewardType.TITLE)
export class TitleRewardParser extends DressRewardParser<Row> {
  protected override readonly kind = PlayerDressType.TITLE;

  override get lo(): Row | undefined {
    return TitleConfigLO.get(this.code);
  }

  override get iconScale(): number {
    return 0.4;
  }

  override getShowImg(): string {
    return this.lo?.rewardIcon ?? '';
  }
}
