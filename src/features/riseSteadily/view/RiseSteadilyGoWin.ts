import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, label, row, title } from '#ui/layout/pieces';

const RiseSteadilyGoWinH = bind(CBaseWin, {
  titleTF: title('获取积分'),
  hintTF: label('挑战首领、领取礼包，或是充值，都能积攒积分。', { wrap: true }),
  bottomBox: row({ gap: 24 }, { mainBtn: button('前往闯荡'), chargeBtn: button('前往充值', { main: true }) }),
});

/** The two ways to more points. */
@component('RiseSteadilyGoWin')
export class RiseSteadilyGoWin extends RiseSteadilyGoWinH {
  override onShow(): void {
    this.addClick(this.mainBtn, () => MainUIMgr.ins.openFun(UiId.MAIN_ENTER));
    this.addClick(this.chargeBtn, () => MainUIMgr.ins.openFun(UiId.CHARGE));
  }
}
