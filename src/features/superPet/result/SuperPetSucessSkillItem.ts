import { component } from '#engine/scene/ClassRegistry';
import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { SuperPetSkillTile } from '../cell/SuperPetSkillTile';
import type { SkillRecord } from '../records';

const SuperPetSucessSkillItemH = bind(SuperPetSkillTile, {
  newImg: image('tiny_seal_新', { x: 32, y: 32, w: 40, h: 40 }),
  skillNameTF: label('', { x: 0, y: -56, w: 88, size: TypeSize.small }),
});

/** A skill in a result; hidden without one. */
@component('SuperPetSucessSkillItem')
export class SuperPetSucessSkillItem extends SuperPetSucessSkillItemH {
  setData(skill: SkillRecord | undefined, isNew = false): void {
    this.visible = !!skill?.skillId;
    this.showSkill(skill);
    this.newImg.visible = isNew;
    this.skillNameTF.text = SuperPetSkillConfigLO.get(skill?.skillId ?? 0)?.skillName ?? '';
  }
}
