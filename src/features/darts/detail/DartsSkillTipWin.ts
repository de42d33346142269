import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { DartsStateMgr } from '../DartsStateMgr';
import { type DartsRow, type LevelRow, levelRowsOf } from '../rows';
import { DartsSkillItem } from './DartsSkillItem';

const MAX_HEIGHT = 760;

const DartsSkillTipWinH = bind(CBaseWin, {
  titleTF: title('技能预览'),
  panel: scroll({ h: MAX_HEIGHT }, { skillNode: repeat(() => DartsSkillItem, { gap: 8 }) }),
});

/** Every level of a weapon's skill. */
@component('DartsSkillTipWin')
export class DartsSkillTipWin extends DartsSkillTipWinH {
  override onRefresh({ id }: DartsRow): void {
    const steps = new Map<string, LevelRow>();
    for (const levelRow of levelRowsOf(id)) {
      const skills = levelRow.skillTargetLevel;
      const key = `${skills?.keys[0]}/${skills?.values[0]}`;
      if (skills && !steps.has(key)) steps.set(key, levelRow);
    }
    const level = DartsStateMgr.ins.GetLastLevel(id);
    this.skillNode.show([...steps.values()], (item, levelRow, index) =>
      item.setData(levelRow, level, index < steps.size - 1),
    );
    fitScroll(this.node, this.panel, MAX_HEIGHT);
  }
}
