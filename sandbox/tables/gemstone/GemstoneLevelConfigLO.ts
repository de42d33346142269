import { rows } from '#tables/core/TableWriter';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { GEMSTONES } from './gemstones';

export default rows(
  GemstoneLevelConfigLO,
  GEMSTONES.flatMap(({ name, attribute, value }, kind) =>
    [1, 2, 3, 4, 5].map((level) => ({
      id: (kind + 1) * 100 + level,
      baseId: kind + 1,
      level,
      name,
      img: `gem_${attribute.toLowerCase()}`,
      quality: level + 1,
      desc: `镶嵌于武学，${name}之力随等级增长。`,
      baseAttrs: [{ type: attribute, value: value * level }],
      successRate: 1 - 0.1 * (level - 1),
      costItems: `2_1103_${level}`,
      addPerFight: 0.01 * level,
    })),
  ),
);
