import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { AccAttrBonusWin } from '#model/attribute/view/AccAttrBonusWin';
import { followOwned } from '#model/followOwned';
import { EquipmentRefineStageConfigLO } from '#tables/gear/EquipmentRefineStageConfigLO';
import { EquipmentTypeConfigLO } from '#tables/gear/EquipmentTypeConfigLO';
import { EquipmentWashConfigLO } from '#tables/gear/EquipmentWashConfigLO';
import { itemInSight } from '#ui/list/itemInSight';
import { EquipmentStateMgr } from '../detail/EquipmentStateMgr';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentMsg } from '../EquipmentMsg';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';
import { EquipmentState } from '../EquipmentState';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import type { EquipmentVoData } from '../EquipmentVoData';
import { EquipmentHandBookMgr } from '../handbook/EquipmentHandBookMgr';
import { EquipmentHandBooksWin } from '../handbook/EquipmentHandBooksWin';
import { ALL_QUALITIES, getMenuQualityDatas, sortList } from '../soulLists';
import { EquipmentBaseItem } from '../view/EquipmentBaseItem';
import type { EquipmentDeployItem } from '../view/EquipmentDeployItem';
import { EquipmentDeplaoyViewH } from './EquipmentDeplaoyView.h';
import { EquipmentStorageWin } from './EquipmentStorageWin';

const SLOTS_A_SIDE = 6;
const REDRAWN_BY = [
  EquipmentMsg.EQUIPMENT_BAGPACK_CHANGE,
  EquipmentMsg.EQUIPMENT_GET_CHANGE,
  EquipmentMsg.EQUIPMENT_WEAR_CHANGE,
  EquipmentMsg.EQUIPMENT_REFINE_CHANGE,
  EquipmentMsg.EQUIPMENT_DECOMPOSE_CHANGE,
  EquipmentMsg.EQUIPMENT_LOCK_CHANGE,
];

/**
 * The twelve slots and the bag. In decompose mode only a tap on a quality sets the marks anew: whatever else
 * happens meanwhile, a soul that the player has spared stays spared.
 */
@component('EquipmentDeplaoyView')
export class EquipmentDeplaoyView extends EquipmentDeplaoyViewH {
  private curFilter = ALL_QUALITIES;
  private isDecomposing = false;

  override onInit(): void {
    this.itemList.renderHandler = (item, index) => {
      item.setListData(this.itemList.getItem(index), this.isDecomposing);
      item.onTap = (soul) => EquipmentStateMgr.ins.openReplaceWin(soul, EquipmentState.WEAR);
    };
  }

  override regView(): void {
    this.regViewFun(EquipmentModule.ins, REDRAWN_BY, this.refresh);
    this.regViewFun(EquipmentUIMgr.ins, EquipmentUIMgr.EQUIPMENT_NEW_CHANGE, this.refresh);
    this.regViewFun(EquipmentUIMgr.ins, EquipmentUIMgr.EQUIPMENT_FILTER, this.markByQuality);
    this.regViewFun(EquipmentUIMgr.ins, EquipmentUIMgr.EQUIPMENT_DECOMPOSITION_CHECK, this.showYield);
    followReconnection(this, this.untick);
    followOwned(this, this.showSlots);
  }

  override onShow(): void {
    this.addClick(this.qualiyBtn, this.refineAll);
    this.addClick(this.handBooksBtn, this.openHandbook);
    this.addClick(this.detailBtn, () =>
      AccAttrBonusWin.openUI(() => EquipmentModule.ins.getAttr() ?? [], null, '万象谱总加成'),
    );
    this.addClick(this.disintBtn, () => this.setMode(!this.isDecomposing));
    this.addClick(this.storageAddBtn, this.expandBag);
    this.addClick(this.sureBtn, this.decompose);
  }

  onUpdate(): void {
    this.menu.setMenu(getMenuQualityDatas(), ({ key }) => this.showBag(Number(key)));
    this.setMode(false);
    GuideMgr.ins.delayUpDis();
    GuideTriggerMgr.ins.upDis();
  }

  onHideView(): void {
    this.menu.hideMenu();
    EquipmentModule.ins.clearNewMap();
  }

  override onHide(): void {
    this.onHideView();
    this.itemList.array = [];
  }

  getListItem(index: number): EquipmentBaseItem | null | undefined {
    return itemInSight(this.itemList, index)?.getComponent(EquipmentBaseItem);
  }

  getLowestLevelEquipment(): EquipmentDeployItem | undefined {
    const items = [...this.leftSlots.items, ...this.rightSlots.items].map(({ deployItem }) => deployItem);
    return items.find(({ data }) => data && data.type === EquipmentRefineMgr.ins.weakestType);
  }

  /** The marked souls among those that are listed: the menu narrows the decomposition, too. */
  private get markedIds() {
    const listed: EquipmentVoData[] = this.itemList.array;
    return listed.filter((soul) => soul.isDecom).map(({ id }) => id);
  }

  private setMode(isDecomposing: boolean): void {
    this.isDecomposing = this.disintBox.visible = isDecomposing;
    this.normalBox.visible = !isDecomposing;
    this.disintBtn.text = isDecomposing ? '返回' : '分解';
    this.filterBox.show();
    this.markByQuality();
    this.itemList.scrollTo(0);
  }

  private markByQuality(): void {
    const qualities = this.filterBox.curCheckQualitys();
    for (const soul of EquipmentModule.ins.getFilterEquipment()) {
      soul.isDecom = qualities.includes(soul.quality) && !soul.isSuo;
    }
    this.curFilter = ALL_QUALITIES;
    this.refresh();
  }

  /** New login data bring new souls, and none of them is marked. */
  private untick(): void {
    this.filterBox.show();
  }

  private refresh(): void {
    const souls = EquipmentModule.ins;
    this.showSlots();
    this.showBag(this.isDecomposing ? this.curFilter : ALL_QUALITIES);
    this.storageAddBtn.visible = souls.isCanAddSlot;
    this.storageNumTF.text = `${souls.getFilterEquipment().length}/${souls.curSlotNum}`;
    this.fightTF.text = StringUtil.num2Wan(Math.floor(souls.nowFight));
  }

  private showSlots(): void {
    const types = EquipmentTypeConfigLO.getAll();
    this.leftSlots.show(types.slice(0, SLOTS_A_SIDE), (slot, { equipType }) => slot.setData(equipType));
    this.rightSlots.show(types.slice(SLOTS_A_SIDE), (slot, { equipType }) => slot.setData(equipType));
  }

  private showBag(quality: number): void {
    this.curFilter = quality;
    this.menu.showKeySelect(quality);
    this.itemList.array = sortList(EquipmentModule.ins.getFilterEquipment(quality));
    this.showYield();
  }

  private showYield(): void {
    const rewards = EquipmentModule.ins.getDecomRewards(this.markedIds);
    this.curItem1.setYield(EquipmentRefineStageConfigLO.getDefault()?.costs?.item1st, rewards);
    this.curItem2.setYield(EquipmentWashConfigLO.getDefault()?.costs?.item1st, rewards);
  }

  private decompose(): void {
    const ids = this.markedIds;
    if (ids.length > 0) EquipmentModule.ins.setOperate(EquipmentState.DECOMPOSE, ids);
    else App.tips.toast('没有选择任何万象谱');
  }

  private refineAll(): void {
    if (EquipmentRefineMgr.ins.canFastRefine) EquipmentModule.ins.setOperate(EquipmentState.ALLSTRENGTHEN);
    else App.tips.toast('暂无可强化万象谱');
  }

  private openHandbook(): void {
    if (EquipmentHandBookMgr.ins.isOpen) EquipmentHandBooksWin.openUI();
    else App.tips.toast('图鉴功能暂无开启');
  }

  private expandBag(): void {
    const cost = EquipmentModule.ins.addSlotCost?.item1st;
    if (cost?.isEnough(true)) EquipmentStorageWin.openUI(cost);
  }
}
