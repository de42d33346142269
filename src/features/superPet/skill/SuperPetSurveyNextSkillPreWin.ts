import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { button, label, title, view } from '#ui/layout/pieces';
import { HINT } from '../cell/pieces';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetSkillPreviewWin } from './SuperPetSkillPreviewWin';
import { SuperPetSurveySkillPreItem } from './SuperPetSurveySkillPreItem';

const SuperPetSurveyNextSkillPreWinH = bind(CBaseWin, {
  titleTF: title('技能详情'),
  curItem: view(() => SuperPetSurveySkillPreItem),
  nextItem: view(() => SuperPetSurveySkillPreItem),
  upgradeTF: label('吞噬或学习技能书可提升技能等级', HINT),
  allBtn: button('全部等级'),
});

/** A skill at its level and at the next. */
@component('SuperPetSurveyNextSkillPreWin')
export class SuperPetSurveyNextSkillPreWin extends SuperPetSurveyNextSkillPreWinH {
  private shown: [pet: SuperPetVoData, skill: SuperPetSkillVoData] | undefined;

  /** Nothing opens for an empty or locked slot. */
  static override openUI(pet: SuperPetVoData | undefined, skill: SuperPetSkillVoData | undefined): void {
    if (pet && skill?.hasSkill)
      App.gui.openUI(SuperPetSurveyNextSkillPreWin, LayerType.UI_UP, true, false, null, pet, skill);
  }

  override onInit(): void {
    this.addClick(this.allBtn, () => this.shown && SuperPetSkillPreviewWin.openUI(...this.shown));
  }

  override onRefresh(pet: SuperPetVoData, skill: SuperPetSkillVoData): void {
    this.shown = [pet, skill];
    const { skillLevelLo, nextSkillLevelLo } = skill;
    const { qualityConfigLo } = pet;
    this.curItem.visible = !!skillLevelLo;
    this.nextItem.visible = this.upgradeTF.visible = !!nextSkillLevelLo;
    if (skillLevelLo) this.curItem.setData(skillLevelLo, skill, qualityConfigLo);
    if (nextSkillLevelLo) this.nextItem.setData(nextSkillLevelLo, skill, qualityConfigLo);
    fitView(this.node);
  }
}
