import { component } from '#engine/scene/ClassRegistry';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, row, title } from '#ui/layout/pieces';
import { CutAKnifeModule } from '../CutAKnifeModule';
import { CutAKnifeMsg } from '../CutAKnifeMsg';
import type { CutAKnifeParser } from '../CutAKnifeParser';
import { shareBargain } from '../shareBargain';

const CutAKnifeShareWinH = bind(CBaseWin, {
  titleTF: title('邀请砍价'),
  panel: row({ gap: 24 }, { worldBtn: button('世界', { main: true }), corpsBtn: button('帮派') }),
});

/** The channels for a bargain as a window. It closes when the card has been sent. */
@component('CutAKnifeShareWin')
export class CutAKnifeShareWin extends CutAKnifeShareWinH {
  private parser: CutAKnifeParser | undefined;

  static override openUI(parser?: CutAKnifeParser): void {
    if (parser?.isOpen()) super.openUI(parser);
  }

  override regView(): void {
    this.regViewFun(CutAKnifeModule.ins, CutAKnifeMsg.CUT_A_KNIFE_SEND, this.closeSelf);
  }

  override onShow(parser: CutAKnifeParser): void {
    this.parser = parser;
    this.addClick(this.worldBtn, () => shareBargain(this.parser, ClientChannelType.WORLD));
    this.addClick(this.corpsBtn, () => shareBargain(this.parser, ClientChannelType.CORPS));
  }
}
