import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, spine, title } from '#ui/layout/pieces';
import { TouchScaleComp } from '#ui/widgets/TouchScaleComp';
import { WINDOW_EVENTS } from './windowEvents';

const MainBottomHangBtnH = bind(
  CBaseView,
  {
    dkSpine: spine('fx_xuanzhong', { x: 0, y: 16, scale: 0.9, play: 'animation', loop: true }),
    iconImg: image('main_home', { x: 0, y: 16, w: 112, h: 112 }),
    iconSpine: spine('fx_zjm_icon_zhandou01', { x: 0, y: 16, scale: 0.4, alpha: 0.3, play: 'animation', loop: true }),
    captionTF: title('闯荡', { x: 0, y: -46, size: 32, color: '#ffe08a', stroke: Look.ink }),
  },
  { w: 128, h: 136 },
);

/** The middle button of the bottom bar, which leads back to the idle battle. It glows while the player is there. */
@component('MainBottomHangBtn')
export class MainBottomHangBtn extends MainBottomHangBtnH {
  override onInit(): void {
    this.node.addComponent(TouchScaleComp);
    this.addClick(this, () => MainUIMgr.ins.closeAllWinReturnToMainScene());
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, WINDOW_EVENTS, this.onShow);
  }

  override onShow(): void {
    this.dkSpine.visible = MainUIMgr.ins.isInMain();
  }
}
