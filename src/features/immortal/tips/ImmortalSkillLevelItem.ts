import { component } from '#engine/scene/ClassRegistry';
import { LevelRow } from '#model/tips/levels/LevelRow';
import { skillText } from '#model/tips/skillText';

export interface SkillLevel {
  readonly level: number;
  readonly desc: string;
  readonly buffDesc?: string;
}

/** What one level of an immortal's skill does. */
@component('ImmortalSkillLevelItem')
export class ImmortalSkillLevelItem extends LevelRow {
  declare dataSource: SkillLevel | undefined;

  setData(current: SkillLevel | undefined, isLast: boolean): void {
    const level = this.dataSource;
    if (!level || !current) return;
    const isReached = current.level >= level.level;
    this.showRow(
      `${level.level}级`,
      this.colored(skillText(level), isReached, '#D5EEF4', '#878D91'),
      isReached,
      isLast,
    );
  }
}
