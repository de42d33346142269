import { component } from '#engine/scene/ClassRegistry';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { PetSkillBox } from './PetSkillBox';

const PetSkillListViewH = bind(
  CBaseView,
  {
    rowBox: repeat(() => PetSkillBox, { flow: 'row', x: 0, y: 0, gap: 8 }),
    columnBox: repeat(() => PetSkillBox, { x: 0, y: 0, gap: 6 }),
  },
  { w: 360, h: 84 },
);

/** All skills of a kind of companion, side by side. */
@component('PetSkillListView')
export class PetSkillListView extends PetSkillListViewH {
  /** The skills stand below one another. Set in the layout. */
  isUpright = false;

  setData(baseId: number, stage = 0): void {
    const line = this.isUpright ? this.columnBox : this.rowBox;
    const tags = PetBaseConfigLO.get(baseId)?.petSkills ?? [];
    line.show(tags, (box, tag) => box.setData(tag, baseId, stage));
  }
}
