import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { rows } from '#tables/core/TableWriter';
import { COMPANIONS, FIRST_SKILL_LEVELS } from './companions';

export default rows(
  HSkillConfigLO,
  [...new Set(COMPANIONS.map(({ style }) => style))].flatMap((style) =>
    FIRST_SKILL_LEVELS.map((level) => ({
      id: `XIAKE_${style}_${level}`,
      skillEffect: `XIAKE_${style}`,
      isPhsy: true,
      cd: 4000,
      weight: 1,
      range: [260, 120],
      selectChainId: 'ENEMY',
      effectChainIds: [`XIAKE_${level}`],
    })),
  ),
);
