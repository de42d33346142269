import { component } from '#engine/scene/ClassRegistry';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import { ChannelButton } from '#features/chat/view/ChannelButton';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { row, title, view } from '#ui/layout/pieces';
import { CutAKnifeModule } from '../CutAKnifeModule';
import { CutAKnifeMsg } from '../CutAKnifeMsg';
import type { CutAKnifeParser } from '../CutAKnifeParser';
import { shareBargain } from '../shareBargain';

const channel = (channelId: number) => view(() => ChannelButton, {}, { channelId });

const CutAKnifeShareWinH = bind(CBaseWin, {
  titleTF: title('邀请砍价'),
  panel: row({ gap: 24 }, { worldBtn: channel(ClientChannelType.WORLD), corpsBtn: channel(ClientChannelType.CORPS) }),
});

/** The channels for a bargain as a window. It closes when the card has been sent. */
@component('CutAKnifeShareWin')
export class CutAKnifeShareWin extends CutAKnifeShareWinH {
  static override openUI(parser?: CutAKnifeParser): void {
    if (parser?.isOpen()) super.openUI(parser);
  }

  override regView(): void {
    this.regViewFun(CutAKnifeModule.ins, CutAKnifeMsg.CUT_A_KNIFE_SEND, this.closeSelf);
  }

  override onShow(parser: CutAKnifeParser): void {
    for (const button of [this.worldBtn, this.corpsBtn]) {
      button.onChosen = (channelId) => shareBargain(parser, channelId);
    }
  }
}
