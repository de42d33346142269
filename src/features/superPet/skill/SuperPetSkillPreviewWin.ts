import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { getSkillPreList } from '../model/rows';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetSurveySkillPreItem } from './SuperPetSurveySkillPreItem';

const MAX_HEIGHT = 720;

const SuperPetSkillPreviewWinH = bind(CBaseWin, {
  titleTF: title('技能预览'),
  panel: scroll({ h: MAX_HEIGHT }, { levelBox: repeat(() => SuperPetSurveySkillPreItem, { gap: 8 }) }),
});

/** Every level of a skill. */
@component('SuperPetSkillPreviewWin')
export class SuperPetSkillPreviewWin extends SuperPetSkillPreviewWinH {
  /** Nothing opens for a skill without levels. */
  static override openUI(pet: SuperPetVoData | undefined, skill: SuperPetSkillVoData | undefined): void {
    if (!pet || getSkillPreList(skill?.skillId).length === 0) return;
    App.gui.openUI(SuperPetSkillPreviewWin, LayerType.UI_UP, true, false, null, pet, skill);
  }

  override onRefresh(pet: SuperPetVoData, skill: SuperPetSkillVoData): void {
    this.levelBox.show(getSkillPreList(skill.skillId), (item, level) =>
      item.setData(level, skill, pet.qualityConfigLo),
    );
    fitScroll(this.node, this.panel, MAX_HEIGHT);
  }
}
