import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import { PetPreviewPassiveView } from './PetPreviewPassiveView';

const PetPreviewPassiveSkillWinH = bind(CBaseWin, {
  titleTF: title('被动预览'),
  passiveView: view(() => PetPreviewPassiveView),
});

/** The passives are the same for all companions. */
@component('PetPreviewPassiveSkillWin')
export class PetPreviewPassiveSkillWin extends PetPreviewPassiveSkillWinH {
  override onShow(): void {
    this.passiveView.onRefresh();
  }
}
