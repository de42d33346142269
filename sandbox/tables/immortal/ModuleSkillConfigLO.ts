import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { IMMORTALS, SKILL_LEVELS } from './immortals';

export default rows(
  ModuleSkillConfigLO,
  IMMORTALS.flatMap(({ id, skill }) =>
    SKILL_LEVELS.map((level) => ({
      id: id * 10_000 + level,
      tag: `IMMORTAL_${id}`,
      level,
      name: skill.name,
      desc: skill.desc(level),
      icon: `skill_${skill.emblem}`,
      passiveIds: [`IMMORTAL_${id}_${level}`],
    })),
  ),
);
