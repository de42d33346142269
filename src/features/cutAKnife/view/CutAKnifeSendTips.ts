import { component } from '#engine/scene/ClassRegistry';
import { ChannelTips } from '#features/chat/view/ChannelTips';
import type { CutAKnifeParser } from '../CutAKnifeParser';
import { shareBargain } from '../shareBargain';

/** Where a bargain can be shared. */
@component('CutAKnifeSendTips')
export class CutAKnifeSendTips extends ChannelTips {
  protected readonly hint = '邀好友砍价';
  private parser: CutAKnifeParser | undefined;

  setData(parser: CutAKnifeParser): void {
    this.parser = parser;
  }

  protected share(channelId: number): void {
    shareBargain(this.parser, channelId);
  }
}
