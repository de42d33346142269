import { rows } from '#tables/core/TableWriter';
import { CultivationTierConfigLO } from '#tables/cultivation/CultivationTierConfigLO';

const LAST = 15;
/** Every so many tiers raise a feature, and cost a card of the same kind. */
const FEATURE_EVERY = 5;

function materialsOf(level: number): number[] {
  return level < 6 ? [1, 3, 2, 5] : [2, 4, 5, 6];
}

function tier(level: number) {
  const toNext = {
    needMaterial: materialsOf(level),
    upLevelCosts: `0_0_${10_000 * (level + 1)}`,
    ...((level + 1) % FEATURE_EVERY === 0 && { costIdentityAmount: 1, needStar: 5 }),
  };
  const points = { HP: 240, ATTACK: 20, DEFEND: 7 };
  return {
    id: 100 + level,
    maId: 1,
    level,
    ...(level < LAST && toNext),
    attrs: level > 0 ? Object.entries(points).map(([type, value]) => ({ type, value: value * level })) : undefined,
    addRate: level > 5 ? ['ATTACK', 'HP'].map((type) => ({ type, value: Math.floor(level / 4) / 50 })) : undefined,
    skillTag2Lv: level > 0 && level % FEATURE_EVERY === 0 ? { CULTIVATION: level / FEATURE_EVERY } : undefined,
    dot: level % FEATURE_EVERY === 2,
    backCosts: `0_1_${20 * (level + 1)}`,
  };
}

export default rows(
  CultivationTierConfigLO,
  Array.from({ length: LAST + 1 }, (_, level) => tier(level)),
);
