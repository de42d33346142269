import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, editBox, label, title } from '#ui/layout/pieces';
import { GiftCodeNetCmd } from '../GiftCodeNetCmd';

const GiftCodeWinH = bind(CBaseWin, {
  titleTF: title('兑换码'),
  input: editBox('请输入兑换码', { w: 480, size: TypeSize.large, maxLength: 24 }),
  hintTF: label('兑换码见于公告，每个限兑一次', { w: 560, color: Look.fadedInk }),
  redeemBtn: button('兑换', { main: true }),
});

/** Takes a gift code. The reply closes it. */
@component('GiftCodeWin')
export class GiftCodeWin extends GiftCodeWinH {
  /** Closes the window; set while a code is on its way. */
  private close: (() => void) | undefined;

  /** The window would have closed with a reply that was lost with the line. */
  override regView(): void {
    followReconnection(this, () => this.close?.());
  }

  override onShow(): void {
    this.addClick(this.redeemBtn, this.redeem);
  }

  override onHide(): void {
    this.input.text = '';
    this.close = undefined;
  }

  private redeem(): void {
    const code = this.input.text.trim();
    if (!code) {
      App.tips.toast('请输入兑换码');
      return;
    }
    this.close = this.closer(() => this.input.text);
    GiftCodeNetCmd.ins.redeem(code, this.close, () => {
      this.close = undefined;
    });
  }
}
