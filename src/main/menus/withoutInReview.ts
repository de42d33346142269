import { ChannelFlag } from '#framework/device/ChannelFlag';
import { SdkFacade } from '#login/channel/SdkFacade';
import type { UiSetting } from '../opening/UiSettings';

/** Leaves a paid offer out of a menu while the channel's operator reviews the game. */
export function withoutInReview(rows: readonly UiSetting[], offer: string): readonly UiSetting[] {
  return SdkFacade.checkFlag(ChannelFlag.SH_ON) ? rows.filter((row) => row.id !== offer) : rows;
}
