import { component } from '#engine/scene/ClassRegistry';
import { FundNetCmd } from '#features/fund/FundNetCmd';
import type { FundParser } from '#features/fund/FundParser';
import { priceText } from '#features/payment/price';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';

interface Pass {
  text: string;
  chargeId: number;
  isBought: boolean;
  onBuy(): void;
}

const PassBarH = bind(
  CBaseView,
  {
    stateTF: label('', { grow: true, align: 'left', size: TypeSize.large, color: Look.cinnabar }),
    hintTF: label('解锁进阶奖励', { size: TypeSize.small, color: Look.fadedInk }),
    buyBtn: button(' ', { w: 208, main: true }),
  },
  { flow: 'row', gap: 16, w: 560, h: 88, pad: [0, 0, 0, 8] },
);

/** The foot of a tab: how far the player is, and the button that buys the paid side. */
@component('PassBar')
export class PassBar extends PassBarH {
  private pass: Pass | undefined;

  override onShow(): void {
    this.addClick(this.buyBtn, () => this.pass?.isBought === false && this.pass.onBuy());
  }

  show(pass: Pass): void {
    this.pass = pass;
    this.stateTF.text = pass.text;
    this.hintTF.visible = !pass.isBought;
    this.buyBtn.text = pass.isBought ? '已购买' : priceText(pass.chargeId);
    this.buyBtn.node.setGray(pass.isBought);
  }

  showFund({ baseConfigLo: base, hasBuy }: FundParser, text: string): void {
    if (!base) return;
    const onBuy = () => FundNetCmd.ins.buyFund(base.id, base.chargeId);
    this.show({ text, chargeId: base.chargeId, isBought: hasBuy, onBuy });
  }
}
