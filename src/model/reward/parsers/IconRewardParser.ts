import { IconConfigLO } from '#tables/IconConfigLO';
import { PlayerModule } from '../../player/PlayerModule';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { ownedCount } from './ownedCount';

const DRESS_QUALITY = 5;

type Row = NonNullable<ReturnType<typeof IconConfigLO.get>>;

/** A head. */
@rewardParser(RewardType.ICON)
export class IconRewardParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'PlayerModule';

  override get lo(): Row | undefined {
    return IconConfigLO.get(this.code);
  }

  override getShowImg(): string {
    return this.lo?.URL ?? '';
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
    return ownedCount(PlayerModule.ins.icons);
  }
}
