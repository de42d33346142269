import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import { PetPreviewSkillView } from './PetPreviewSkillView';

const PetPreviewSkillWinH = bind(CBaseWin, { titleTF: title('技能预览'), skillView: view(() => PetPreviewSkillView) });

/** The levels of a companion's skill. */
@component('PetPreviewSkillWin')
export class PetPreviewSkillWin extends PetPreviewSkillWinH {
  override onShow(tag: string, baseId: number, stage = 0): void {
    this.skillView.setData(tag, baseId, stage);
    fitView(this.node);
  }
}
