import { component } from '#engine/scene/ClassRegistry';
import { priceText } from '#features/payment/price';
import { rewardRow } from '#model/cell/pieces';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, countdown, label, title } from '#ui/layout/pieces';
import { PlantModule } from '../PlantModule';
import { PlantMsg } from '../PlantMsg';
import { PlantNetCmd } from '../PlantNetCmd';

const PlantPrivilegeWinH = bind(CBaseWin, {
  titleTF: title('灵田特权'),
  activeTF: countdown('剩余时间：$1', { endedText: '已激活', color: Look.jade }),
  idleTF: label('未激活', { color: Look.cinnabar }),
  descTF: label('', { w: 520, wrap: true, align: 'left' }),
  rewardBox: rewardRow(),
  buyBtn: button('购买', { main: true }),
});

/** Sells the privilege of the field, and shows how long it lasts. */
@component('PlantPrivilegeWin')
export class PlantPrivilegeWin extends PlantPrivilegeWinH {
  override regView(): void {
    this.regViewFun(PlantModule.ins, PlantMsg.BUY_PRIVILEGE, this.redraw);
    this.regViewFun(PrivilegeMgr.ins, PrivilegeMgr.EXPIRES, this.redraw);
  }

  override onShow(): void {
    this.setTap(() => PlantNetCmd.ins.orderPrivilege(), this.buyBtn);
    this.redraw();
  }

  private redraw(): void {
    const { PRIVILEGE_ID, PRIVILEGE_CHARGE_ID, PRIVILEGE_DESCS, ACTIVE_PRIVILEGE_REWARDS } = PlantValueConfigLO;
    const isActive = PrivilegeMgr.has(PRIVILEGE_ID);
    // A privilege without an end has no time to count.
    this.activeTF.set(isActive ? (PrivilegeMgr.get(PRIVILEGE_ID)?.endTime ?? 0) : 0);
    this.activeTF.visible = isActive;
    this.idleTF.visible = this.buyBtn.visible = !isActive;
    this.buyBtn.text = priceText(PRIVILEGE_CHARGE_ID);
    this.descTF.text = (PRIVILEGE_DESCS ?? []).join('\n');
    this.rewardBox.array = ACTIVE_PRIVILEGE_REWARDS?.list;
    fitView(this.node);
  }
}
