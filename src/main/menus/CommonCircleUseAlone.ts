import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CommonCircleBtn } from '../buttons/CommonCircleBtn';
import { MainBtnReg } from '../buttons/MainBtnReg';
import { MenuEvents } from './MenuEvents';

/** Keeps a round button in a layout up to date, as menus do with their buttons. */
@component('CommonCircleUseAlone')
export class CommonCircleUseAlone extends CBaseView {
  uiid = '';
  private button: CommonCircleBtn | null = null;

  override onInit(): void {
    this.button = this.node.getComponent(CommonCircleBtn);
    if (this.button) MainBtnReg.ins.addBtnComponent(this.button, this.uiid);
    else App.log.error('CommonCircleUseAlone组件必须放到CommonCircleBtn组件上');
  }

  override regView(): void {
    MenuEvents.ins.watch(this, this.onShow);
  }

  override onShow(): void {
    const row = UiSettingLO.get(this.uiid);
    if (row) this.button?.setData(row);
    else this.visible = false;
  }
}
