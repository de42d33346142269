import { ClientChannelType } from '#features/chat/ClientChannelType';
import { App } from '#framework/App';
import { lateModel } from '#model/lateModel';
import { CutAKnifeNetCmd } from './CutAKnifeNetCmd';
import type { CutAKnifeParser } from './CutAKnifeParser';

/** The channel of a share button that has none. */
export const NO_CHANNEL = -1;

/** Posts the player's card to a channel, or says why not. */
export function shareBargain(parser: CutAKnifeParser | undefined, channelId: number): void {
  if (!parser?.isOpen()) App.log.warn('活动未开启');
  else if (channelId === NO_CHANNEL) App.log.log('没有配置正确的渠道');
  else if (channelId === ClientChannelType.CORPS && !lateModel('CorpsModule')?.hasCrops) {
    App.tips.toast('还未加入帮派');
  } else if (parser.isBuyGift) App.tips.toast('已经购买礼包');
  else CutAKnifeNetCmd.ins.sendChat(parser.activityId, channelId);
}
