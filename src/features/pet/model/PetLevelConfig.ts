import { App } from '#framework/App';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { PetLevelConfigLO } from '#tables/pet/PetLevelConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    PetLevelConfigLO: PetLevelConfig;
  }
}

/** One level of the companions of a quality. */
@rowClass('PetLevelConfigLO')
export class PetLevelConfig extends rowOf(PetLevelConfigLO) {
  getSkill(tag: string) {
    const level = this.skillId2Lv?.values[0] ?? 0;
    const skill = moduleSkill(tag, level);
    if (!skill) App.log.warn(`PetLevelConfig getSkill warn: ${tag} ${level}`);
    return skill;
  }
}
