import { component } from '#engine/scene/ClassRegistry';
import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll } from '#ui/layout/pieces';
import { PetPreviewSkillItem } from './PetPreviewSkillItem';

const MAX_HEIGHT = 741.5;

const PetPreviewSkillViewH = bind(CBaseView, {
  panel: scroll({ w: 560, grow: false }, { contentBox: repeat(() => PetPreviewSkillItem, { gap: 16 }) }),
});

/** Every level of one skill. The view is as high as they need, up to a limit. */
@component('PetPreviewSkillView')
export class PetPreviewSkillView extends PetPreviewSkillViewH {
  setData(tag: string, baseId: number, stage = 0): void {
    const levels = ModuleSkillConfigLO.getMulti(['tag'], [tag]);
    this.contentBox.show(levels, (item, level, index) => {
      item.lineVisible = index < levels.length - 1;
      item.setData(level, baseId, stage);
    });
    fitScroll(this.node, this.panel, MAX_HEIGHT);
  }
}
