import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { ClickInterval } from '#framework/time/ClickInterval';
import { GemPickWin } from '../../inlay/view/GemPickWin';
import { EquipGemstoneInlayMgr, type EquipSlot } from '../EquipGemstoneInlayMgr';
import { EquipGemstoneModel } from '../EquipGemstoneModel';
import { EquipGemstoneMsg } from '../EquipGemstoneMsg';
import { EquipGemstoneNetCmd } from '../EquipGemstoneNetCmd';

/** One slot of a piece of gear. */
@component('GemstonSelectWin')
export class GemstonSelectWin extends GemPickWin {
  private slotId = 0;
  private equipId: Id = 0;

  override regView(): void {
    this.regViewFun(EquipGemstoneInlayMgr.ins, EquipGemstoneMsg.GEMSTONE_UNLOAD, this.updateView);
    this.regViewFun(EquipGemstoneInlayMgr.ins, EquipGemstoneMsg.GEMSTONE_DEPLOY, this.closeSelf);
  }

  override onShow(slotId: number, equipId: Id): void {
    this.slotId = slotId;
    this.equipId = equipId;
    this.addClick(this.sureBtn, this.replace);
    this.addClick(this.detachBtn, this.detach);
    this.updateView();
  }

  private updateView(): void {
    const model = EquipGemstoneModel.ins;
    const groups = model.getGemstoneVoByEquipType(model.getEquipTypeBySlotId(this.slotId)).map((gem) => ({
      type: gem.gemstoneType,
      level: gem.level,
      count: model.getGemstoneShowNum(gem.typeKey),
      onlyIds: [gem.onlyId],
    }));
    this.showSlot(model.getGemstoneVoBySlotId(this.slotId), groups, '装配');
  }

  @ClickInterval(1000)
  private replace(): void {
    const onlyId = this.chosen?.onlyIds[0];
    if (onlyId) this.withSlot((slot) => EquipGemstoneInlayMgr.ins.replaceOrInlay(slot, onlyId));
  }

  private detach(): void {
    this.withSlot((slot) => EquipGemstoneNetCmd.ins.unload(slot));
  }

  private withSlot(act: (slot: EquipSlot) => void): void {
    const { slotId, equipId } = this;
    const equipType = EquipGemstoneModel.ins.getEquipTypeBySlotId(slotId);
    if (equipType) act({ slotId, equipId, equipType });
    else App.log.warn(`该孔位${slotId}没有找到对应的装备类型`);
  }
}
