import { TitleConfigLO } from '#tables/TitleConfigLO';
import { PlayerModule } from '../../player/PlayerModule';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ownedCount } from './ownedCount';

const DRESS_QUALITY = 5;

type Row = NonNullable<ReturnType<typeof TitleConfigLO.get>>;

/** A title. */
@rewardParser(RewardType.TITLE)
export class TitleRewardParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'PlayerModule';

  override get lo(): Row | undefined {
    return TitleConfigLO.get(this.code);
  }

  override getShowImg(): string {
    return this.lo?.rewardIcon ?? '';
  }

  override getDescription(): string {
    return this.lo?.rewardDesc ?? '';
  }

  override getQuality(): number {
    return DRESS_QUALITY;
  }

  override getWays(): undefined {
    return undefined;
  }

  override openFun(): void {}

  override getTotalNum(): number {
    return ownedCount(PlayerModule.ins.titles);
  }
}
