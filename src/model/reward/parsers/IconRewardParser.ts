import { IconConfig } from '../../player/IconConfig';
import { PlayerDressType } from '../../player/PlayerDressType';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

/** A portrait as a reward. */
@rewardParser(RewardType.ICON)
export class IconRewardParser extends DressRewardParser<IconConfig> {
  protected override readonly kind = PlayerDressType.ICON;

  override get lo(): IconConfig | undefined {
    return IconConfig.get(this.code);
  }

  override getShowImg(): string {
    return this.lo?.URL ?? '';
  }
}
