import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';

export default rows(
  SuperPetSkillLevelConfigLO,
  [1, 2].flatMap((skillId) =>
    [1, 2, 3].map((level) => ({
      id: skillId * 10 + level,
      skillId,
      level,
      skillDesc: skillId === 1 ? `攻击提高${level * 40}` : `生命提高${level * 400}`,
      fixedValues: [{ type: skillId === 1 ? 'ATTACK' : 'HP', value: (skillId === 1 ? 40 : 400) * level }],
      costItems: `0_0_${5000 * level}`,
      assortId: level,
    })),
  ),
);
