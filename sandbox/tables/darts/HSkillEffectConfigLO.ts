import { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import { rows } from '#tables/core/TableWriter';
import { battleSkillOf, powerOf, SKILL_LEVELS, STYLES } from './weapons';

export default rows(
  HSkillEffectConfigLO,
  SKILL_LEVELS.map(({ weapon: { id, quality, style }, level }) => ({
    id: battleSkillOf(id, level),
    type: 'DARTS_MUST_DAMAGE',
    content: `${STYLES[style].element};${powerOf(quality, level)},0`,
  })),
);
