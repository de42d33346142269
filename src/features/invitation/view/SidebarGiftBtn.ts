import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { STween } from '#framework/core/STween';
import { AppInfo } from '#framework/device/AppInfo';
import { followReconnection } from '#login/account/followReconnection';
import { MainScene } from '#main/scene/MainScene';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { DragComp } from '#ui/widgets/DragComp';
import { isSidebarRewardDrawn, launchOptions } from '../sidebar';
import { SidebarRewardWin } from './SidebarRewardWin';

const DOUBLE_TAP_MS = 1000;
const GLIDE_MS = 500;
const RESTING_ALPHA = 0.5;

const SidebarGiftBtnH = bind(
  CBaseView,
  {
    iconImg: image('menu_present', { x: 0, y: 8, w: 80, h: 80 }),
    nameTF: label('入口有礼', { x: 0, y: -36, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 96, h: 96 },
);

/** Floats at an edge of the main scene until the sidebar's gift is taken. A finger moves it; a double tap opens the gift. */
@component('SidebarGiftBtn')
export class SidebarGiftBtn extends SidebarGiftBtnH {
  private pressedAt = Number.NEGATIVE_INFINITY;
  private glide: STween | undefined;

  /** Puts the button on the main scene while its gift can be taken. */
  static checkOpenBtn(): void {
    const scene = App.gui.getUI(MainScene)?.node;
    if (!scene || !launchOptions()?.sidebarIsExist || isSidebarRewardDrawn()) return;
    if (scene.getChildByName('SidebarGiftBtn')) return;
    scene.addChildLast(createView(SidebarGiftBtn, 'SidebarGiftBtn').pos(-scene.w / 2, 0));
  }

  override onInit(): void {
    this.node.addComponent(DragComp).setCallback(this.onPress, null, this.rest, this);
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.MINI_REWARD, this.leaveWhenDrawn);
    followReconnection(this, this.leaveWhenDrawn);
  }

  override onShow(): void {
    App.appInfo.on(AppInfo.ONSCREENRESIZE, this, this.rest);
    this.rest();
    this.timer.frameOnce(1, this, this.leaveWhenDrawn);
  }

  override onHide(): void {
    App.appInfo.off(AppInfo.ONSCREENRESIZE, this, this.rest);
    this.glide?.clear();
  }

  private onPress(): void {
    const now = App.timer.currTimer;
    const isSecond = now - this.pressedAt < DOUBLE_TAP_MS;
    this.glide?.clear();
    this.node.alpha = isSecond ? RESTING_ALPHA : 1;
    if (isSecond) SidebarRewardWin.openUI();
    else this.pressedAt = now;
  }

  /** Glides to the nearer edge. */
  private rest(): void {
    const { node } = this;
    const edge = ((node.parent?.w ?? 0) - node.w) / 2;
    node.alpha = RESTING_ALPHA;
    this.glide?.clear();
    this.glide = App.Tween.to(node, { x: node.x < 0 ? -edge : edge }, GLIDE_MS, 'circOut');
  }

  private leaveWhenDrawn(): void {
    if (isSidebarRewardDrawn()) this.node.destroy();
  }
}
