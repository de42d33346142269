import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetSurveyNextSkillPreWin } from '../skill/SuperPetSurveyNextSkillPreWin';
import { SuperPetSkillTile } from './SuperPetSkillTile';

const SuperPetSurveyActiveSkillItemH = bind(SuperPetSkillTile, {});

/** A pet's active skill; a tap shows its next level. */
@component('SuperPetSurveyActiveSkillItem')
export class SuperPetSurveyActiveSkillItem extends SuperPetSurveyActiveSkillItemH {
  private pet: SuperPetVoData | undefined;

  override onShow(): void {
    this.addClick(this, () => SuperPetSurveyNextSkillPreWin.openUI(this.pet, this.pet?.getActiveSkillVo()));
  }

  setData(pet: SuperPetVoData): void {
    this.pet = pet;
    const skill = pet.getActiveSkillVo();
    this.showSkill(skill);
    this.levelTF.text = `${skill.moduleSkillLo?.level ?? skill.skillLevel}级`;
  }
}
