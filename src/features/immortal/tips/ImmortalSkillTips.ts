import { component } from '#engine/scene/ClassRegistry';
import { LevelTips } from '#model/tips/levels/LevelTips';
import { ImmortalSkillLevelItem, type SkillLevel } from './ImmortalSkillLevelItem';

interface CurrentSkill extends SkillLevel {
  readonly name: string;
  readonly icon: string;
}

/** An immortal's skill with all its levels. */
@component('ImmortalSkillTips')
export class ImmortalSkillTips extends LevelTips {
  setData(immortal: { skillDesc: string }, current: CurrentSkill, levels: readonly SkillLevel[]): void {
    this.nameTF.text = current.name;
    this.iconImg.skin = current.icon;
    this.descHtml.text = immortal.skillDesc;
    this.levelTF.text = `${current.level}级`;
    this.showLevels(ImmortalSkillLevelItem, levels, (row, isLast) => row.setData(current, isLast));
  }
}
