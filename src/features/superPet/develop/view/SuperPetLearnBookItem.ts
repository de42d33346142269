import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import type { SuperPetSkillBookVoData } from '../SuperPetSkillBookVoData';

const SuperPetLearnBookItemH = bind(
  CBaseView,
  {
    bookCell: view(() => RewardCell, { x: 0, y: 14, scale: 0.85 }),
    nameTF: label('', { x: 0, y: -50, w: 104, size: TypeSize.small }),
  },
  { w: 104, h: 136 },
);

/** The books of one skill and level. */
@component('SuperPetLearnBookItem')
export class SuperPetLearnBookItem extends SuperPetLearnBookItemH {
  setData(book: SuperPetSkillBookVoData, isSelected = false): void {
    this.bookCell.setData(asReward(book));
    this.bookCell.allowClick(false);
    this.bookCell.changeSelected(isSelected);
    this.nameTF.text = `${book.skillLevel}级${book.skillName}`;
  }
}

export function asReward({ baseId, bookNum }: SuperPetSkillBookVoData): RewardRecord {
  return { type: RewardType.SUPER_PET_SKILL.name, code: baseId, amount: bookNum };
}
