import { component } from '#engine/scene/ClassRegistry';
import { EquipModule } from '#features/equip/EquipModule';
import type { EquipVoData } from '#features/equip/EquipVoData';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { AccAttrBonusWin } from '#model/attribute/view/AccAttrBonusWin';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { stagePicture } from '#model/quality/stage';
import { TabData } from '#ui/frames/TabData';
import { EquipGemstoneInlayMgr } from '../EquipGemstoneInlayMgr';
import { EquipGemstoneModel } from '../EquipGemstoneModel';
import { EquipGemstoneMsg } from '../EquipGemstoneMsg';
import { EquipGemstoneSelectMgr } from '../EquipGemstoneSelectMgr';
import { GemstoneDeployViewH } from './GemstoneDeployView.h';
import { GemstoneDeployEquipView, GemstoneDeployJewelyView } from './gearTabs';

const SLOTS = 3;
/** Without a piece the stage has this quality's colour. */
const IDLE_QUALITY = 3;

/** The tab with the slots of one piece of gear. */
@component('GemstoneDeployView')
export class GemstoneDeployView extends GemstoneDeployViewH {
  private readonly tabs = [
    new TabData(UiId.GEMSTONE_DEPLOY_EQUIP, GemstoneDeployEquipView),
    new TabData(UiId.GEMSTONE_DEPLOY_JEWELY, GemstoneDeployJewelyView),
  ];
  private equipId: Id | undefined;

  override regView(): void {
    this.regViewFun(EquipGemstoneSelectMgr.ins, EquipGemstoneSelectMgr.GEMSTONE_CHOOSE_EQUIP, this.onChoose);
    this.regViewFun(EquipGemstoneInlayMgr.ins, EquipGemstoneMsg.GEMSTONE_DEPLOY, this.showCheckEquip);
    this.regViewFun(EquipGemstoneInlayMgr.ins, EquipGemstoneMsg.GEMSTONE_UNLOAD, this.showCheckEquip);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.showCheckEquip);
  }

  override onShow(): void {
    this.addClick(this.detailBtn, () =>
      AccAttrBonusWin.openUI(() => EquipGemstoneModel.ins.getAttr(), null, '宝石总加成'),
    );
    this.addClick(this.oneKeyDeployBtn, this.oneKeyDeploy);
  }

  onUpdate(): void {
    this.equipId = EquipGemstoneModel.ins.getDefaultWearEquip()?.id;
    this.showCheckEquip();
    this.tabList.setData(this.tabs, 0);
  }

  private get piece(): EquipVoData | undefined {
    return this.equipId === undefined ? undefined : EquipModule.ins.getEquipVo(this.equipId);
  }

  private onChoose(_event: string, equipIds?: Id[]): void {
    this.equipId = equipIds?.[0] ?? this.equipId;
    this.showCheckEquip();
  }

  private showCheckEquip(): void {
    const { piece } = this;
    const ownSlots = piece ? EquipGemstoneModel.ins.getSlotIdByEquipType(piece.type) : [];
    const slotIds = Array.from({ length: SLOTS }, (_, index) => ownSlots[index]);
    this.stageImg.skin = stagePicture(piece?.quality ?? IDLE_QUALITY);
    this.closedTF.visible = this.oneKeyDeployBtn.gray = !piece;
    this.curEquipItem.visible = !!piece;
    this.curEquipItem.setLevelState(false);
    if (piece) this.curEquipItem.setData(piece);
    this.slotItems.show(slotIds, (item, slotId) => item.setData(slotId, piece?.id));
    this.slotBox.show(slotIds, (item, slotId, index) => item.setData(index + 1, slotId));
  }

  @ClickInterval(1000)
  private oneKeyDeploy(): void {
    const { piece } = this;
    if (!piece) App.tips.toast('请先选择装备');
    else if (EquipGemstoneModel.ins.getGemstoneVoByEquipType(piece.type).length === 0)
      App.tips.toast('没有可以镶嵌的宝石');
    else EquipGemstoneInlayMgr.ins.oneKeyDeploy(piece.type, piece.id);
  }
}
