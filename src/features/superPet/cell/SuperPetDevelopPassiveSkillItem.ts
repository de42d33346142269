import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { Repeater } from '#ui/widgets/Repeater';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetSurveyNextSkillPreWin } from '../skill/SuperPetSurveyNextSkillPreWin';
import { PASSIVE_SLOTS, SuperPetDevelopSkillItemType, SuperPetSkillSlotState } from '../superPetTypes';
import { lockMask, MIDDLE } from './pieces';
import { SuperPetDevelopSkillBaseItem } from './SuperPetDevelopSkillBaseItem';
import { slotStateOf } from './SuperPetSkillTile';

export interface DevelopSlotData {
  /** Nothing for a locked slot. */
  skillVo: SuperPetSkillVoData | undefined;
  type: SuperPetDevelopSkillItemType;
  isSelected?: boolean;
  onConfirm(skill: SuperPetSkillVoData | undefined): void;
}

const SuperPetDevelopPassiveSkillItemH = bind(
  CBaseView,
  {
    baseItem: view(() => SuperPetDevelopSkillBaseItem, MIDDLE),
    maskBox: lockMask(),
    checkBox: image(LookPicture.field, { x: 28, y: 28, w: 36, h: 36, stretch: true }),
    checkImg: image('check', { x: 30, y: 30, w: 36, h: 36 }),
    skillNameTF: label('', { x: 0, y: -56, w: 88, size: TypeSize.small }),
  },
  { w: 84, h: 84 },
);

/** A passive slot in the develop window. */
@component('SuperPetDevelopPassiveSkillItem')
export class SuperPetDevelopPassiveSkillItem extends SuperPetDevelopPassiveSkillItemH {
  private slot: DevelopSlotData | undefined;

  override onShow(): void {
    this.addClick(this, () => this.slot?.onConfirm(this.slot.skillVo));
  }

  setData(slot: DevelopSlotData): void {
    this.slot = slot;
    const { skillVo, type, isSelected = false } = slot;
    const state = slotStateOf(skillVo);
    const isLearned = state === SuperPetSkillSlotState.LEARN;
    this.baseItem.setData(skillVo, isSelected);
    this.maskBox.visible = state === SuperPetSkillSlotState.UNLOCK;
    this.checkBox.visible = isLearned && type === SuperPetDevelopSkillItemType.ON_SELECT;
    this.checkImg.visible = this.checkBox.visible && isSelected;
    this.skillNameTF.visible = isLearned && type === SuperPetDevelopSkillItemType.ON_LEARN;
    this.skillNameTF.text = skillVo?.skillName ?? '';
  }
}

/** Shows the pet's six slots; a tap on one shows its skill's next level. */
export function showSlots(
  box: Repeater<SuperPetDevelopPassiveSkillItem>,
  pet: SuperPetVoData,
  type: SuperPetDevelopSkillItemType,
): void {
  const onConfirm = (skill: SuperPetSkillVoData | undefined) => SuperPetSurveyNextSkillPreWin.openUI(pet, skill);
  box.show(PASSIVE_SLOTS, (cell, slot) => cell.setData({ skillVo: pet.getSkillVoByPosId(slot), type, onConfirm }));
}
