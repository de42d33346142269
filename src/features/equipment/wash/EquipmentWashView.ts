import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followOwned } from '#model/followOwned';
import { stagePicture } from '#model/quality/stage';
import { EquipmentValueConfigLO } from '#tables/gear/EquipmentValueConfigLO';
import { EquipmentStateMgr } from '../detail/EquipmentStateMgr';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentMsg } from '../EquipmentMsg';
import { EquipmentState } from '../EquipmentState';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import type { EquipmentVoData } from '../EquipmentVoData';
import { ALL_QUALITIES, getMenuQualityDatas, sortList } from '../soulLists';
import { EquipmentWashMgr } from './EquipmentWashMgr';
import { EquipmentWashViewH } from './EquipmentWashView.h';

const REDRAWN_BY = [
  EquipmentMsg.EQUIPMENT_WASH_CHANGE,
  EquipmentMsg.EQUIPMENT_WASH_SAVE,
  EquipmentMsg.EQUIPMENT_GET_CHANGE,
];

/** The player puts a soul into the slot, locks the entries to keep, washes, and saves the result if it pleases. */
@component('EquipmentWashView')
export class EquipmentWashView extends EquipmentWashViewH {
  /** The soul in the slot. */
  private soulId: Id = 0;
  /** The list is shown while the slot is empty. */
  private isChoosing = false;

  override onInit(): void {
    this.itemList.renderHandler = (item, index) => {
      item.setListData(this.itemList.getItem(index));
      item.onTap = (soul) => EquipmentStateMgr.ins.openReplaceWin(soul, EquipmentState.PUT);
    };
  }

  override regView(): void {
    this.regViewFun(EquipmentModule.ins, REDRAWN_BY, this.showAll);
    this.regViewFun(EquipmentModule.ins, EquipmentMsg.EQUIPMENT_LOCK_CHANGE, this.redrawCells);
    this.regViewFun(EquipmentUIMgr.ins, EquipmentUIMgr.EQUIPMENT_NEW_CHANGE, this.redrawCells);
    this.regViewFun(EquipmentUIMgr.ins, EquipmentUIMgr.EQUIPMENT_PUT, this.changeSlot);
    this.regViewFun(EquipmentUIMgr.ins, EquipmentUIMgr.EQUIPMENT_REMOVE, this.changeSlot);
    followOwned(this, this.showSlot);
  }

  override onShow(): void {
    this.addClick(this.checkBtn, () => this.changeSlot());
    this.addClick(this.washBtn, this.wash);
    this.addClick(this.saveBtn, this.save);
  }

  onUpdate(): void {
    const qualities = getMenuQualityDatas(EquipmentValueConfigLO.WASH_QUALITY);
    this.menu.setMenu(qualities, ({ key }) => this.showList(Number(key)));
    // A soul stays until its result has come.
    if (!EquipmentWashMgr.ins.isDirty) this.soulId = 0;
    this.isChoosing = false;
    this.showAll();
  }

  private get soul(): EquipmentVoData | undefined {
    return EquipmentModule.ins.getEquipmentVo(this.soulId);
  }

  /** Without an id the slot is emptied, and the player chooses. */
  private changeSlot(_event?: string, ids: Id[] = []): void {
    this.soulId = ids.at(-1) ?? 0;
    this.isChoosing = true;
    this.showSlot();
  }

  /** A soul whose result waits takes an empty slot by itself. */
  private showAll(): void {
    this.soulId = (this.soul ?? EquipmentWashMgr.ins.waitingSoul)?.id ?? 0;
    this.showList(ALL_QUALITIES);
    this.showSlot();
  }

  private showList(quality: number): void {
    this.menu.showKeySelect(quality);
    this.itemList.array = sortList(EquipmentModule.ins.getFilterEquipment(quality, true));
    this.itemList.scrollTo(0);
  }

  /** Locks and new marks have changed. */
  private redrawCells(): void {
    this.itemList.reload();
  }

  private showSlot(): void {
    const { soul } = this;
    this.deployItem.setData(soul, true, !soul?.hasWaitingWash);
    this.stageImg.skin = stagePicture(soul?.quality ?? 0);
    this.nameTF.text = soul?.name ?? '放入器魂';
    this.timesTF.text = soul ? `已洗练${soul.washTimes}次` : '';
    this.checkBtn.visible = !soul;
    this.tipsBox.visible = !soul && !this.isChoosing;
    this.checkQHBox.visible = !soul && this.isChoosing;
    this.washQHBox.visible = !!soul;
    if (!soul) return;
    this.washAttrBox.show(soul.randomAttrs, (item, _, index) => item.setData(soul, index, () => this.showSlot()));
    this.saveBtn.visible = soul.hasWaitingWash;
    for (const [index, item] of [this.curItem1, this.curItem2].entries()) {
      const cost = EquipmentWashMgr.ins.washCost(soul)?.getItem(index);
      item.visible = !!cost;
      if (cost) item.setCost(cost);
    }
  }

  /** A result that waits is replaced by the new one. */
  @ClickInterval(200)
  private wash(): void {
    const { soul } = this;
    if (EquipmentWashMgr.ins.isDirty) App.tips.toast('请先保存洗练结果');
    else if (soul && EquipmentWashMgr.ins.washCost(soul)?.isEnough(true)) {
      EquipmentModule.ins.setOperate(EquipmentState.WASH, soul.id, soul.getSuoList());
    }
  }

  private save(): void {
    if (this.soul?.hasWaitingWash) EquipmentModule.ins.setOperate(EquipmentState.WASH_SAVE, this.soulId, true);
  }
}
