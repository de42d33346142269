import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { column, scroll, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { PetPreviewSkillItem } from './PetPreviewSkillItem';

const MAX_HEIGHT = 741.5;

const PetPreviewSkillViewH = bind(CBaseView, {
  panel: scroll({ w: 560, grow: false }, { contentBox: column({ gap: 16 }) }),
  skillListItem: template(() => PetPreviewSkillItem),
});

/** Every level of one skill; as high as they need, up to a limit. */
@component('PetPreviewSkillView')
export class PetPreviewSkillView extends PetPreviewSkillViewH {
  private readonly items: PetPreviewSkillItem[] = [];

  setData(tag: string, baseId: number, stage = 0): void {
    const levels = ModuleSkillConfigLO.getMulti(['tag'], [tag]);
    UIUtil.simpleReuse(
      this.contentBox,
      this.items,
      this.skillListItem,
      levels,
      (item: PetPreviewSkillItem, index: number) => {
        item.lineVisible = index < levels.length - 1;
        item.setData(item.dataSource, baseId, stage);
      },
    );
    this.contentBox.getComponent(Layout)?.updateLayout();
    this.panel.h = Math.min(this.contentBox.h, MAX_HEIGHT);
    fitView(this.node);
    this.panel.scrollToTop();
  }
}
