import { rows } from '#tables/core/TableWriter';
import { PetSoulLevelConfigLO } from '#tables/pet/PetSoulLevelConfigLO';
import {
  baseAttrs,
  COMPANIONS,
  MAX_SOUL_LEVEL,
  PetItem,
  SOUL_PASSIVE_LEVELS,
  SOUL_QUALITY,
  SOUL_SKILL_LEVELS,
} from './companions';

const MILESTONES: Readonly<Record<number, string>> = {
  6: '化形',
  ...Object.fromEntries(SOUL_SKILL_LEVELS.map((level) => [level, '绝技加强'])),
  ...Object.fromEntries(SOUL_PASSIVE_LEVELS.map((level) => [level, '被动扩展'])),
};

export default rows(
  PetSoulLevelConfigLO,
  COMPANIONS.filter(({ quality }) => quality >= SOUL_QUALITY).flatMap(({ id, quality }) =>
    Array.from({ length: MAX_SOUL_LEVEL }, (_, index) => {
      const level = index + 1;
      return {
        id: id * 100 + level,
        petId: id,
        quality,
        level,
        fixedValues: baseAttrs(10 * level),
        costs: `2_${PetItem.SOUL}_${4 * level}`,
        resetCosts: `0_1_${10 * level}`,
        iconDesc: MILESTONES[level] ?? `攻击+${10 * level}`,
      };
    }),
  ),
);
