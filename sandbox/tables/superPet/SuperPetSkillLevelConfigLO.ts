import { rows } from '#tables/core/TableWriter';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';
import { bookId, KINDS, PASSIVES, TOP_SKILL_LEVEL } from './beasts';

const LEVELS = Array.from({ length: TOP_SKILL_LEVEL }, (_, index) => index + 1);

const levelOf = (skillId: number, level: number) => ({
  id: bookId(skillId, level),
  skillId,
  level,
  assortId: Math.ceil(level / 2),
});
const marked = (value: number) => `<color=#2f6b57>${value < 1 ? `${Math.round(value * 100)}%` : value}</color>`;

export default rows(SuperPetSkillLevelConfigLO, [
  ...KINDS.flatMap(({ id, skill, quality }) =>
    LEVELS.map((level) => {
      const value = ((quality - 1) * level) / 100;
      return {
        ...levelOf(id, level),
        skillDesc: `“${skill}”使主人的伤害提高${marked(value)}。`,
        fixedValues: [{ type: 'DAMAGE_BOOST', value }],
      };
    }),
  ),
  ...PASSIVES.flatMap(({ id, type, attribute, step }) =>
    LEVELS.map((level) => ({
      ...levelOf(id, level),
      skillDesc: `灵宠出战时，主人的${attribute}提高${marked(step * level)}。`,
      fixedValues: [{ type, value: step * level }],
      costItems: `0_0_${5000 * level}`,
    })),
  ),
]);
