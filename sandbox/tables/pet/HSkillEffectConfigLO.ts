import { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import { rows } from '#tables/core/TableWriter';
import { FIRST_SKILL_LEVELS, skillPower } from './companions';

export default rows(
  HSkillEffectConfigLO,
  FIRST_SKILL_LEVELS.map((level) => ({ id: `XIAKE_${level}`, type: 'DAMAGE', content: `${skillPower(level)},0` })),
);
