import { component } from '#engine/scene/ClassRegistry';
import { BETTER_ARROW, WORSE_ARROW } from '#features/equip/view/detailSheet';
import type { Id } from '#framework/requests/Commands';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { followOwned } from '#model/followOwned';
import { blockTouches } from '#ui/base/blockTouches';
import { fitScroll } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentMsg } from '../EquipmentMsg';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';
import { EquipmentState } from '../EquipmentState';
import { EquipmentSuitMgr } from '../EquipmentSuitMgr';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import type { EquipmentVoData } from '../EquipmentVoData';
import { EquipmentHandBookMgr } from '../handbook/EquipmentHandBookMgr';
import { equipmentBaseAtrr, skillOf } from '../soulAttrs';
import { askToSaveWash } from '../wash/askToSaveWash';
import { EquipmentDetailViewH } from './EquipmentDetailView.h';
import { EquipmentPreViewEntriesWin } from './EquipmentPreViewEntriesWin';

export const MAX_PANEL_HEIGHT = 1032;
const MAX_SECTIONS_HEIGHT = { withButton: 727, without: 827 };

/** The panel of one soul, with the one button that its state calls for. */
@component('EquipmentDetailView')
export class EquipmentDetailView extends EquipmentDetailViewH {
  private soulId: Id = 0;
  private close: (() => void) | undefined;

  /** A tap beside the button must not close the window. */
  override onInit(): void {
    blockTouches(this.node, true);
  }

  override regView(): void {
    this.regViewFun(EquipmentModule.ins, EquipmentMsg.EQUIPMENT_LOCK_CHANGE, this.showLock);
    followOwned(this, this.showCost);
  }

  override onShow(): void {
    const withSoul = (act: (soul: EquipmentVoData) => void) => () => this.soul && act.call(this, this.soul);
    this.addClick(this.suoBtn, withSoul(this.toggleLock));
    this.addClick(this.wearBtn, withSoul(this.wear));
    this.addClick(this.strengthenBtn, withSoul(this.strengthen));
    this.addClick(this.putBtn, withSoul(this.put));
    this.addClick(this.removeBtn, withSoul(this.takeOut));
    this.addClick(
      this.handDetailBtn,
      withSoul((soul) => EquipmentPreViewEntriesWin.openUI(soul)),
      true,
    );
  }

  /** `close` closes the window that holds the panel. */
  onUpdate(soul: EquipmentVoData, state: EquipmentState, close: () => void): void {
    const isCandidate = state === EquipmentState.WEAR && !soul.isWear;
    this.soulId = soul.id;
    this.close = close;
    this.showHead(soul);
    this.fightBox.visible = this.infoNode.visible = isCandidate;
    if (isCandidate) this.showFightChange(Math.round(soul.diffFight));
    this.curBaseTF.text = isCandidate ? '基础属性' : '当前万象谱';
    this.showAttrs(soul, state === EquipmentState.STRENGTHEN ? EquipmentRefineMgr.ins.nextGain(soul.type) : 0);
    this.showEffect(soul);
    this.showButton(soul, state);
    this.fit();
    if (!soul.isNew) return;
    soul.setNewState();
    EquipmentUIMgr.ins.equipmentNewStateChange();
  }

  getWearBtn() {
    return this.wearBtn;
  }

  getStrengthenBtn() {
    return this.strengthenBtn;
  }

  private get soul(): EquipmentVoData | undefined {
    const id = this.soulId;
    return Number(id) < 0
      ? EquipmentHandBookMgr.ins.createHandBookVo(-Number(id))
      : EquipmentModule.ins.getEquipmentVo(id);
  }

  private showHead(soul: EquipmentVoData): void {
    const quality = soul.qualityLo;
    this.bgImg.skin = quality?.bgIcon ?? '';
    this.qualityImg.skin = quality?.detailIcon ?? '';
    this.nameTF.text = soul.name;
    this.qualityNameTF.text = quality?.name ?? '';
    this.qualityNameTF.fontColor = quality?.color || Look.ink;
    this.baseItemNode.setDetailData(soul, soul.isHandBookShow);
    this.suoBtn.visible = !soul.isHandBookShow;
    this.showLock();
  }

  private showLock(): void {
    this.suoImg.skin = this.soul?.isSuo ? 'img_qh_suo' : 'img_qh_jiesuo';
  }

  private showFightChange(change: number): void {
    this.fightNumTF.text = change >= 0 ? `+${change}` : `${change}`;
    this.fightNumTF.fontColor = change >= 0 ? '#73F779' : '#AE3D3D';
    this.fightNumTF.strokeColor = change >= 0 ? Look.ink : Look.paper;
    this.fightImg.skin = change >= 0 ? BETTER_ARROW : WORSE_ARROW;
  }

  /** The handbook shows a kind at its best, and for each random entry what it can be. */
  private showAttrs(soul: EquipmentVoData, refineGain: number): void {
    const isMax = soul.isHandBookShow;
    this.levelItem.setData(soul, isMax);
    this.baseAttrBox.show(equipmentBaseAtrr(soul, isMax), (item, attr) => item.show(attr, refineGain));
    if (isMax) this.extraAttrBox.show(soul.lo?.randomAttrGroups ?? [], (item, _, index) => item.showGroup(soul, index));
    else this.extraAttrBox.show(soul.randomAttrs, (item, attr) => item.show(attr));
    this.extraBox.visible = this.extraAttrBox.items.length > 0;
  }

  private showEffect(soul: EquipmentVoData): void {
    const { isSuitComp, compsSkillLo: skill } = soul;
    this.suitNameTF.text = isSuitComp ? '套装效果' : '万象谱效果';
    this.suitActivateNumTF.visible = this.suitCompsBox.visible = this.suitAttrBox.visible = isSuitComp;
    this.handBookPreBox.visible = !isSuitComp && soul.isHandBookShow && !!soul.lo?.skillGroupId;
    this.suitActivateTF.visible = !!skill;
    this.suitActivateTF.text = skill ? skill.desc + skill.buffDesc : '';
    this.suitBox.visible = isSuitComp || !!skill || this.handBookPreBox.visible;
    if (isSuitComp) this.showSuit(soul);
  }

  private showSuit({ suitType, isHandBookShow }: EquipmentVoData): void {
    const suits = EquipmentSuitMgr.ins;
    const thresholds = suits.suitLos(suitType);
    const count = isHandBookShow ? 0 : suits.curEquiptNum(suitType);
    this.suitActivateNumTF.text = `${thresholds[0]?.name ?? ''}（${count}/${suits.curEquipmentMaxEffectNum(suitType)}）`;
    this.suitCompsBox.show(suits.pieceNames(suitType), (item, name) =>
      item.setData(name, !isHandBookShow && suits.curEquipmentIsEquip(name)),
    );
    this.suitAttrBox.show(thresholds, (item, { amount, skillTag2Lv }) =>
      item.setData(`${amount}件：${skillOf(skillTag2Lv)?.desc ?? ''}`, count >= amount),
    );
  }

  private showButton(soul: EquipmentVoData, state: EquipmentState): void {
    const { wearBtn, strengthenBtn, putBtn, removeBtn } = this;
    wearBtn.visible = state === EquipmentState.WEAR && !soul.isWear;
    strengthenBtn.visible = this.costBox.visible = state === EquipmentState.STRENGTHEN && soul.isWear;
    putBtn.visible = state === EquipmentState.PUT;
    removeBtn.visible = state === EquipmentState.REMOVE;
    this.btnBox.visible = [wearBtn, strengthenBtn, putBtn, removeBtn].some((button) => button.visible);
    if (!strengthenBtn.visible) return;
    const isFull = !EquipmentRefineMgr.ins.loCost(soul.type);
    strengthenBtn.text = isFull ? '已满级' : '强化';
    strengthenBtn.gray = isFull;
    this.showCost();
  }

  private showCost(): void {
    if (this.strengthenBtn.visible && this.soul) this.costBox.setDetailData(this.soul.type);
  }

  private fit(): void {
    const { node, allInfosPanel: panel } = this;
    fitScroll(node, panel, this.btnBox.visible ? MAX_SECTIONS_HEIGHT.withButton : MAX_SECTIONS_HEIGHT.without);
    if (node.h > MAX_PANEL_HEIGHT) fitScroll(node, panel, panel.h - (node.h - MAX_PANEL_HEIGHT));
  }

  private toggleLock(soul: EquipmentVoData): void {
    EquipmentModule.ins.setOperate(EquipmentState.LOCK, soul.id, !soul.isSuo);
  }

  private wear(soul: EquipmentVoData): void {
    GuideTaskModel.ins.submitTask();
    EquipmentModule.ins.setOperate(EquipmentState.WEAR, soul.id);
    this.close?.();
  }

  private strengthen({ type }: EquipmentVoData): void {
    GuideTaskModel.ins.submitTask();
    if (!EquipmentRefineMgr.ins.isCanUpgradeByType(type)) {
      EquipmentRefineMgr.ins.loCost(type)?.parser?.notEnoughHandler();
      return;
    }
    EquipmentModule.ins.setOperate(EquipmentState.STRENGTHEN, type);
    this.close?.();
  }

  private put(soul: EquipmentVoData): void {
    EquipmentUIMgr.ins.equipmentPutChange(soul.id);
    this.close?.();
  }

  /** With a result waiting the first tap only asks about it. */
  private takeOut(soul: EquipmentVoData): void {
    if (soul.hasWaitingWash) {
      askToSaveWash(soul.id, () => EquipmentModule.ins.resetLockIndexes());
      return;
    }
    EquipmentUIMgr.ins.equipmentRmoveChange();
    this.close?.();
  }
}
