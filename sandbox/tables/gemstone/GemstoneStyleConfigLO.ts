import { rows } from '#tables/core/TableWriter';
import { GemstoneStyleConfigLO } from '#tables/gemstone/GemstoneStyleConfigLO';

export default rows(
  GemstoneStyleConfigLO,
  [1, 2].flatMap((baseId) =>
    [1, 2, 3].map((level) => ({
      id: baseId * 10 + level,
      baseId,
      level,
      unlockLevel: 5 * level,
      costItems: `2_1103_${level * 3}`,
      baseAttrs: [{ type: 'ATTACK', value: 100 * level }],
      addPerFight: 0.02 * level,
      desc: `${level}级时，施展武学有${5 * level}%机会引动宝石之力`,
      skillPro: 0.05 * level,
    })),
  ),
);
