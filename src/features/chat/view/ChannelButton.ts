import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { ChatModule } from '../ChatModule';
import { ClientChannelType } from '../ClientChannelType';

const LOOKS: Readonly<Record<number, readonly [text: string, picture: string]>> = {
  [ClientChannelType.WORLD]: ['世界频道', 'img_zb_zdfb_sj'],
  [ClientChannelType.CORPS]: ['帮派频道', 'img_zb_zdfb_bp'],
};

const ChannelButtonH = bind(
  CBaseView,
  {
    channelBgImg: image('', { w: 256, h: 80, stretch: true }),
    channelNameTF: label('', { size: TypeSize.large, color: Look.paper }),
  },
  { flow: 'stack' },
);

/** A channel to which a card can be posted. The guild's needs a guild. */
@component('ChannelButton')
export class ChannelButton extends ChannelButtonH {
  channelId: number = ClientChannelType.WORLD;
  onChosen: ((channelId: number) => void) | undefined;

  override onShow(): void {
    const [text = '', picture = ''] = LOOKS[this.channelId] ?? [];
    this.channelNameTF.text = text;
    this.channelBgImg.skin = picture;
    this.addClick(this, this.choose);
  }

  private choose(): void {
    if (this.channelId === ClientChannelType.CORPS && !ChatModule.ins.hasGuild) App.tips.toast('还未加入帮派');
    else this.onChosen?.(this.channelId);
  }
}
