import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { column, row, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { PetSkillBox } from './PetSkillBox';

const PetSkillListViewH = bind(
  CBaseView,
  {
    rowBox: row({ x: 0, y: 0, gap: 8 }),
    columnBox: column({ x: 0, y: 0, gap: 6 }),
    skillItem: template(() => PetSkillBox),
  },
  { w: 360, h: 84 },
);

/** All skills of a kind of companion, side by side. */
@component('PetSkillListView')
export class PetSkillListView extends PetSkillListViewH {
  /** Below one another; set in the layout. */
  isUpright = false;
  private readonly boxes: PetSkillBox[] = [];

  setData(baseId: number, stage = 0): void {
    const line = this.isUpright ? this.columnBox : this.rowBox;
    const tags = PetBaseConfigLO.get(baseId)?.petSkills ?? [];
    UIUtil.simpleReuse(line, this.boxes, this.skillItem, tags, (box: PetSkillBox) =>
      box.setData(box.dataSource, baseId, stage),
    );
    line.getComponent(Layout)?.updateLayout();
  }
}
