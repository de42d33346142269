import { rows } from '#tables/core/TableWriter';
import { GemstoneStyleConfigLO } from '#tables/gemstone/GemstoneStyleConfigLO';
import { gemItem, STYLES } from './gemstones';

const INSIGHTS = ['初窥门径', '略有小成', '融会贯通', '炉火纯青', '出神入化', '返璞归真'];
const green = (text: string) => `<color=#2f6b57>${text}</color>`;

export default rows(
  GemstoneStyleConfigLO,
  STYLES.flatMap(({ id, type, bonus, value }) =>
    INSIGHTS.map((insight, index) => {
      const level = index + 1;
      return {
        id: id * 10 + level,
        baseId: id,
        level,
        unlockLevel: 3 * level,
        costItems: `${gemItem('CANDLE', 2 * level)},0_0_${5000 * level}`,
        baseAttrs: [{ type, value: value * level }],
        addPerFight: 0.02 * level,
        desc: `${insight}。此功法上阵时，${bonus}${green(`+${value * level}`)}。`,
        skillPro: 0.05 * level,
      };
    }),
  ),
);
