import { rows } from '#tables/core/TableWriter';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { gemCode, gemItem, KINDS, MAX_GEM_LEVEL, STYLES } from './gemstones';

/** The chance of composing a gem, by its level. The first has none: it is made from items, which never fails. */
const RATES = [0, 1, 0.8, 0.7, 0.6, 0.5, 0.4, 0.3];
const QUALITIES = [1, 2, 2, 3, 4, 4, 5, 6];
/** A gem with two attributes has this share of each. */
const DOUBLE_SHARE = 2 / 3;

export default rows(
  GemstoneLevelConfigLO,
  KINDS.flatMap(({ id, name, img, style, parts }) => {
    const isDouble = parts.length > 1;
    const levels = Array.from({ length: MAX_GEM_LEVEL }, (_, index) => index + 1).slice(isDouble ? 1 : 0);
    return levels.map((level) => ({
      id: gemCode(id, level),
      baseId: id,
      level,
      name: `${name}玉简`,
      img,
      quality: QUALITIES[level - 1],
      desc: `前辈高人刻在玉上的注解，可镶嵌于${STYLES[style - 1]?.name}流派的功法。`,
      baseAttrs: parts.map(({ type, value }) => {
        const total = value * level * (isDouble ? DOUBLE_SHARE : 1);
        return { type, value: value < 1 ? Number(total.toFixed(3)) : Math.round(total) };
      }),
      successRate: RATES[level - 1],
      addPerFight: 0.01 * level,
      ...(isDouble && { costItems: gemItem('INK', level) }),
    }));
  }),
);
