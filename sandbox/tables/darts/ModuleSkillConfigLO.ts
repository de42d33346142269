import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { battleSkillOf, powerOf, SKILL_LEVELS, STYLES, skillTagOf } from './weapons';

export default rows(
  ModuleSkillConfigLO,
  SKILL_LEVELS.map(({ weapon: { id, name, quality, icon, skill, style }, level }, index) => ({
    id: 5_600_001 + index,
    tag: skillTagOf(id),
    level,
    name: skill,
    icon,
    desc: `掷出${name}，以${STYLES[style].force}伤敌，必定命中，威力提高${Math.round(100 * powerOf(quality, level))}%。`,
    buffDesc: `装配后攻击提高${5 * quality * level}点。`,
    skillIds: [battleSkillOf(id, level)],
    fixedValues: [{ type: 'ATTACK', value: 5 * quality * level }],
  })),
);
