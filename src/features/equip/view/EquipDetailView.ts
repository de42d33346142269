import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { fitScroll } from '#ui/layout/bind';
import { EquipDetailState, type EquipOptions } from '../EquipDetailState';
import { EquipModule } from '../EquipModule';
import type { EquipVoData } from '../EquipVoData';
import { BETTER_ARROW, WORSE_ARROW } from './detailSheet';
import { EquipDetailViewH } from './EquipDetailView.h';
import { showInQuality } from './showInQuality';

const MAX_ATTRS_HEIGHT = 863;
const GAIN = { fontColor: '#57FF5F', strokeColor: '#153617' };
const LOSS = { fontColor: '#F85454', strokeColor: '#341616' };

/** The panel of one piece: its attributes, and for a candidate how it compares with the worn one. */
@component('EquipDetailView')
export class EquipDetailView extends EquipDetailViewH {
  private equipId: Id = 0;
  private options: EquipOptions | undefined;

  override onShow(): void {
    this.addClick(this.equipTab, () => this.showTab(true));
    this.addClick(this.gemTab, () => this.showTab(false));
    this.addClick(this.decomposeBtn, () => this.options?.decomposeHandler(this.equipId));
    this.addClick(this.replaceBtn, () => this.options?.replaceHandler(this.equipId));
    this.addClick(this.wearBtn, () => this.options?.wearHandler(this.equipId));
    this.addClick(this.forgeBtn, this.openGearScene);
  }

  onUpdate(piece: EquipVoData, asked: EquipDetailState, options?: EquipOptions): void {
    const state = asked === EquipDetailState.CANDIDATE && piece.isWear ? EquipDetailState.OWN : asked;
    const isCandidate = state === EquipDetailState.CANDIDATE;
    this.equipId = piece.id;
    this.options = options;
    this.showHead(piece);
    this.fightBox.visible = isCandidate;
    if (isCandidate) this.showFightChange(Math.round(piece.changeFight));
    this.baseAttrBox.show(piece.equipAttrs, (item) => item.show(piece.type, true, isCandidate));
    this.extraAttrBox.show(piece.randomAttrs, (item) => item.show(piece.type, false, isCandidate));
    this.extraBox.visible = piece.randomAttrs.length > 0;
    this.showButtons(state, !!EquipModule.ins.oldEquip(piece.type));
    this.attrPanel.visible = true;
    fitScroll(this.node, this.attrPanel, MAX_ATTRS_HEIGHT);
    this.showTab(true);
  }

  getWearBtn() {
    return this.wearBtn;
  }

  private showHead(piece: EquipVoData): void {
    this.baseItem.setData(piece);
    showInQuality(this.nameTF, piece.name, piece);
    showInQuality(this.qualityNameTF, `[${piece.quailtyName}]`, piece);
    this.typeTF.text = piece.typeName;
    this.qualityImg.skin = piece.quailtyLo?.detailIcon ?? '';
    this.bgImg.skin = piece.quailtyLo?.bgIcon ?? '';
    this.wearImg.visible = piece.isWear;
  }

  private showFightChange(change: number): void {
    this.fightNumTF.text = change >= 0 ? `+${StringUtil.num2Wan(change)}` : `${change}`;
    Object.assign(this.fightNumTF, change >= 0 ? GAIN : LOSS);
    this.fightImg.skin = change > 0 ? BETTER_ARROW : WORSE_ARROW;
    this.fightImg.visible = change !== 0;
  }

  private showButtons(state: EquipDetailState, isSlotTaken: boolean): void {
    const isCandidate = state === EquipDetailState.CANDIDATE;
    this.forgeBtn.visible = state === EquipDetailState.OWN && EquipModule.ins.isShow(UiId.EQUIP_ENTER);
    this.replaceBtn.visible = this.decomposeBtn.visible = isCandidate && isSlotTaken;
    this.wearBtn.visible = isCandidate && !isSlotTaken;
    this.btnBox.visible = isCandidate || this.forgeBtn.visible;
  }

  private showTab(isGear: boolean): void {
    this.equipTab.selected = this.attrPanel.visible = isGear;
    this.gemTab.selected = this.gemTF.visible = !isGear;
  }

  private openGearScene(): void {
    MainUIMgr.ins.openFun(UiId.EQUIP_ENTER);
    this.options?.closeHandlder(this.equipId);
  }
}
