import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { battleSkillOf, SKILL_LEVELS, STYLES } from './weapons';

export default rows(
  HSkillConfigLO,
  SKILL_LEVELS.map(({ weapon: { id, style }, level }) => ({
    id: battleSkillOf(id, level),
    skillEffect: `anqi_${style}`,
    cd: STYLES[style].cooldownMs,
    selectChainId: 'ENEMY',
    effectChainIds: [battleSkillOf(id, level)],
  })),
);
