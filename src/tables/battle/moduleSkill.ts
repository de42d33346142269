import { ModuleSkillConfigLO } from './ModuleSkillConfigLO';

/** The row of a skill that a feature grants, at one of its levels. */
export function moduleSkill(tag: string | undefined, level: number | undefined) {
  return ModuleSkillConfigLO.getMultiOne(['tag', 'level'], [tag, level]);
}
