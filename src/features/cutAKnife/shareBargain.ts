import { App } from '#framework/App';
import { CutAKnifeNetCmd } from './CutAKnifeNetCmd';
import type { CutAKnifeParser } from './CutAKnifeParser';

/** Posts the player's card to a channel, or says why not. */
export function shareBargain(parser: CutAKnifeParser | undefined, channelId: number): void {
  if (!parser?.isOpen()) App.tips.toast('活动已结束');
  else if (parser.isBuyGift) App.tips.toast('已经购买礼包');
  else CutAKnifeNetCmd.ins.sendChat(parser.activityId, channelId);
}
