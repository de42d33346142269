import { IconOutLineConfigLO } from '#tables/IconOutLineConfigLO';
import { PlayerModule } from '../../player/PlayerModule';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ownedCount } from './ownedCount';

const DRESS_QUALITY = 5;

type Row = NonNullable<ReturnType<typeof IconOutLineConfigLO.get>>;

/** A frame of heads. */
@rewardParser(RewardType.ICON_OUTLINE)
export class IconOutlineRewardParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'PlayerModule';

  override get lo(): Row | undefined {
    return IconOutLineConfigLO.get(this.code);
  }

  override getShowImg(): string {
    return this.lo?.itemIcon ?? '';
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
    return ownedCount(PlayerModule.ins.iconsOutLines);
  }
}
