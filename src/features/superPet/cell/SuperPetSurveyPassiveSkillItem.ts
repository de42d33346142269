import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { bind } from '#ui/layout/bind';
import { image, redDot } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { SuperPetLearnMgr } from '../develop/SuperPetLearnMgr';
import { SuperPetModule } from '../model/SuperPetModule';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetNetCmd } from '../SuperPetNetCmd';
import { SuperPetSurveyNextSkillPreWin } from '../skill/SuperPetSurveyNextSkillPreWin';
import { SuperPetSkillItemType, SuperPetSkillSlotState } from '../superPetTypes';
import { lockMask, MIDDLE } from './pieces';
import { SuperPetSkillTile, slotStateOf } from './SuperPetSkillTile';

export interface SlotCellData {
  petVo: SuperPetVoData;
  posId: number;
  /** Nothing for a locked slot. */
  skillVo: SuperPetSkillVoData | undefined;
  type: SuperPetSkillItemType;
  isSelected?: boolean;
  onAddClick?: (() => void) | undefined;
  /** Called by a tap on the icon, in place of the skill's preview. */
  onIconClick?: () => void;
}

const SuperPetSurveyPassiveSkillItemH = bind(SuperPetSkillTile, {
  addImg: image('plus', { ...MIDDLE, w: 44, h: 44 }),
  maskBox: lockMask(),
  redImg: redDot({ x: 34, y: 34, visible: false }),
});

/** A passive slot: locked and perhaps for sale, empty, or with its skill. */
@component('SuperPetSurveyPassiveSkillItem')
export class SuperPetSurveyPassiveSkillItem extends SuperPetSurveyPassiveSkillItemH {
  private slot: SlotCellData | undefined;

  override onShow(): void {
    this.addClick(this, this.onTap);
  }

  setData(slot: SlotCellData): void {
    this.slot = slot;
    const state = slotStateOf(slot.skillVo);
    this.showSkill(slot.skillVo);
    this.maskBox.visible = state === SuperPetSkillSlotState.UNLOCK;
    this.addImg.visible = state === SuperPetSkillSlotState.UNLEARN;
    this.selectImg.visible = !!slot.skillVo && !!slot.isSelected;
    this.redImg.visible = hasRedDot(slot);
  }

  private onTap(): void {
    if (!this.slot) return;
    const { petVo, posId, skillVo, type, onAddClick, onIconClick } = this.slot;
    if (!skillVo) {
      if (type === SuperPetSkillItemType.ON_MAIN || type === SuperPetSkillItemType.ON_SELECT)
        offerSlot(petVo.id, posId);
    } else if (!skillVo.hasSkill) {
      if (type !== SuperPetSkillItemType.ON_SWALLOW) onAddClick?.();
    } else if (onIconClick) onIconClick();
    else SuperPetSurveyNextSkillPreWin.openUI(petVo, skillVo);
  }
}

function hasRedDot({ skillVo, type, posId }: SlotCellData): boolean {
  const isOnMain = type === SuperPetSkillItemType.ON_MAIN;
  if (!skillVo) return isOnMain && SuperPetModule.ins.isCanUnLockSkillPos(posId, false);
  return !skillVo.hasSkill && (isOnMain || !SuperPetLearnMgr.ins.updateRed());
}

function offerSlot(petId: Id, slot: number): void {
  if (!SuperPetModule.ins.isCanUnLockSkillPos(slot)) return;
  const question = SuperPetModule.ins.getUnLockSkillPosTips(slot);
  ConfirmWin.openTips(question, () => SuperPetNetCmd.ins.openPetSkillSlot(petId, slot));
}
