import { component } from '#engine/scene/ClassRegistry';
import { ALONE_SCALE } from '#features/equip/view/detailSheet';
import type { Id } from '#framework/requests/Commands';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { box, view } from '#ui/layout/pieces';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentMsg } from '../EquipmentMsg';
import { EquipmentState } from '../EquipmentState';
import { EquipmentHandBookMgr } from '../handbook/EquipmentHandBookMgr';
import { EquipmentDetailView, MAX_PANEL_HEIGHT } from './EquipmentDetailView';

const EquipmentWearReplaceWinH = bind(
  CBaseWin,
  {
    clickNode: box({ x: 0, y: 0, w: 720, h: 1280 }),
    wearView: view(() => EquipmentDetailView),
    replaceView: view(() => EquipmentDetailView),
  },
  { frame: 'none', flow: 'row', gap: 12, w: 704 },
);

/** The detail of a soul; one that could be worn stands beside the soul that is in its slot. */
@component('EquipmentWearReplaceWin')
export class EquipmentWearReplaceWin extends EquipmentWearReplaceWinH {
  private soulId: Id = 0;
  private state = EquipmentState.WEAR;

  override regView(): void {
    this.regViewFun(EquipmentModule.ins, EquipmentMsg.EQUIPMENT_WASH_SAVE, this.showSoul);
    followReconnection(this, this.showSoul);
  }

  /** In the handbook's state the id is that of a display soul. */
  override onRefresh(id: Id, state: EquipmentState): void {
    this.soulId = id;
    this.state = state;
    this.addClick(this.clickNode, this.closeSelf);
    this.showSoul();
  }

  getWearBtn() {
    return this.replaceView.getWearBtn();
  }

  getReplaceView(): EquipmentDetailView {
    return this.replaceView;
  }

  private showSoul(): void {
    const { soulId, state, replaceView } = this;
    const soul =
      state === EquipmentState.HANDBOOK
        ? EquipmentHandBookMgr.ins.createHandBookVo(-Number(soulId))
        : EquipmentModule.ins.getEquipmentVo(soulId);
    if (!soul) {
      this.closeSelf();
      return;
    }
    const worn = state === EquipmentState.WEAR ? EquipmentModule.ins.equipmentTypeVo(soul.type) : undefined;
    const close = () => this.closeSelf();
    this.wearView.visible = !!worn;
    if (worn) this.wearView.onUpdate(worn, state, close);
    replaceView.onUpdate(soul, state, close);
    const scale = worn ? 1 : Math.min(ALONE_SCALE, MAX_PANEL_HEIGHT / replaceView.h);
    replaceView.scaleXY(scale, scale);
    fitView(this.node);
  }
}
