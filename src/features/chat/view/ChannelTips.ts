import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { tipsLabel } from '#ui/tips/pieces';
import { ClientChannelType } from '../ClientChannelType';
import { ChannelButton } from './ChannelButton';

const channel = (channelId: number) => view(() => ChannelButton, {}, { channelId });

const ChannelTipsH = bind(
  CBaseView,
  { hintTF: tipsLabel(''), worldBtn: channel(ClientChannelType.WORLD), corpsBtn: channel(ClientChannelType.CORPS) },
  { frame: 'tips', w: 304 },
);

/** The channels for a card, as tips beside the button that shares it. Each kind of card has a subclass. */
export abstract class ChannelTips extends ChannelTipsH {
  override autodestroy = false;
  protected abstract readonly hint: string;

  protected abstract share(channelId: number): void;

  override onShow(): void {
    this.hintTF.text = this.hint;
    for (const button of [this.worldBtn, this.corpsBtn]) button.onChosen = (channelId) => this.share(channelId);
  }
}
