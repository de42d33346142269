import { ChannelFlag } from '#framework/device/ChannelFlag';
import { SdkFacade } from '#login/channel/SdkFacade';
import type { UiSetting } from '../opening/UiSettings';

/** While the channel reviews the game, a menu leaves its paid offer out. */
export function withoutInReview(rows: readonly UiSetting[], offer: string): readonly UiSetting[] {
  return SdkFacade.checkFlag(ChannelFlag.SH_ON) ? rows.filter((row) => row.id !== offer) : rows;
}
