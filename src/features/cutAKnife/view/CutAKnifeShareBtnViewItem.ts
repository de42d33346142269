import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { lateModel } from '#model/lateModel';
import { CutAKnifeShareBtnViewItemH } from './CutAKnifeShareBtnViewItem.h';

/** What the share buttons ask of the parser of a bargain activity. */
export interface Bargain {
  readonly activityId: number;
  readonly isBuyGift: boolean;
  isOpen(): boolean;
}

/** Channels of the chat by their numbers. */
export const ShareChannel = { WORLD: 1, CORPS: 3 } as const;

const LOOKS: Readonly<Record<number, readonly [text: string, picture: string]>> = {
  [ShareChannel.WORLD]: ['世界频道', 'img_zb_zdfb_sj'],
  [ShareChannel.CORPS]: ['帮派频道', 'img_zb_zdfb_bp'],
};

/** Sends the card of a bargain to one channel. */
@component('CutAKnifeShareBtnViewItem')
export class CutAKnifeShareBtnViewItem extends CutAKnifeShareBtnViewItemH {
  /** −1: none, and the button is hidden. */
  channelId = -1;
  private parser: Bargain | undefined;

  override onShow(): void {
    this.addClick(this, this.share);
  }

  setData(parser: Bargain): void {
    this.parser = parser;
    this.visible = parser.isOpen() && this.channelId !== -1;
    const [text, picture] = LOOKS[this.channelId] ?? [];
    if (text) this.channelNameTF.text = text;
    if (picture) this.channelBgImg.skin = picture;
  }

  private share(): void {
    const { parser, channelId } = this;
    if (!parser?.isOpen()) App.log.warn('活动未开启');
    else if (channelId === -1) App.log.log('没有配置正确的渠道');
    else if (channelId === ShareChannel.CORPS && !lateModel<{ hasCrops: boolean }>('CorpsModule')?.hasCrops) {
      App.tips.toast('还未加入帮派');
    } else if (parser.isBuyGift) App.tips.toast('已经购买礼包');
    else lateModel<Chat>('CutAKnifeNetCmd')?.sendChat?.(parser.activityId, channelId);
  }
}

interface Chat {
  sendChat(activityId: number, channelId: number): void;
}
