import { component } from '#engine/scene/ClassRegistry';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import type { CutAKnifeParser } from '../CutAKnifeParser';
import { NO_CHANNEL, shareBargain } from '../shareBargain';
import { CutAKnifeShareBtnViewItemH } from './CutAKnifeShareBtnViewItem.h';

const LOOKS: Readonly<Record<number, readonly [text: string, picture: string]>> = {
  [ClientChannelType.WORLD]: ['世界频道', 'img_zb_zdfb_sj'],
  [ClientChannelType.CORPS]: ['帮派频道', 'img_zb_zdfb_bp'],
};

/** Sends the card of a bargain to one channel. */
@component('CutAKnifeShareBtnViewItem')
export class CutAKnifeShareBtnViewItem extends CutAKnifeShareBtnViewItemH {
  /** Without one the button is hidden. */
  channelId: number = NO_CHANNEL;
  private parser: CutAKnifeParser | undefined;

  override onShow(): void {
    this.addClick(this, () => shareBargain(this.parser, this.channelId));
  }

  setData(parser: CutAKnifeParser): void {
    this.parser = parser;
    this.visible = parser.isOpen() && this.channelId !== NO_CHANNEL;
    const [text, picture] = LOOKS[this.channelId] ?? [];
    if (text) this.channelNameTF.text = text;
    if (picture) this.channelBgImg.skin = picture;
  }
}
