import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { VeinInfoConfigLO } from '#tables/vein/VeinInfoConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, list, title } from '#ui/layout/pieces';
import { VeinModule } from '../VeinModule';
import { VeinMsg } from '../VeinMsg';
import { VeinAttrWin } from './VeinAttrWin';
import { VeinQJPointItem } from './VeinQJPointItem';

const VeinQJPointViewH = bind(CBaseWin, {
  titleTF: title('奇针刺脉'),
  list: list(() => VeinQJPointItem, { h: 760 }),
  previewBtn: button('属性总览'),
});

/** This many of the next bonuses show what they give. Later ones keep it a secret. */
const _ADD_SHOW_LIMIT_INDEX = 5;

/** The bonuses that QJ points unlock. */
@component('VeinQJPointView')
export class VeinQJPointView extends VeinQJPointViewH {
  override regView(): void {
    this.regViewFun(VeinModule.ins, VeinMsg.ACTIVE_VEIN_INFO, this.updateView);
    followReconnection(this, this.updateView);
  }

  override onShow(): void {
    const firstOpen = VeinInfoConfigLO.getAll().findIndex(({ id }) => !VeinModule.ins.isVeinActive(id));
    this.addClick(this.previewBtn, this.showTotals);
    this.updateView();
    this.list.scrollTo(Math.max(0, firstOpen - 1));
  }

  private updateView(): void {
    const bonuses = VeinInfoConfigLO.getAll();
    const points = VeinModule.ins.QJPoint;
    const lastReached = bonuses.map(({ needPoint }) => needPoint <= points).lastIndexOf(true);
    this.list.renderHandler = (item, index) => item.show(index <= lastReached + _ADD_SHOW_LIMIT_INDEX);
    this.list.array = bonuses;
  }

  private showTotals(): void {
    const types = VeinInfoConfigLO.getAll().flatMap(({ fixedValues = [] }) => fixedValues.map(({ type }) => type));
    VeinAttrWin.openUI(UiId.VEIN, VeinModule.ins.getAttr(), [...new Set(types)]);
  }
}
