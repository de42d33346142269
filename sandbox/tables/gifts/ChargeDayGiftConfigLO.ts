import { rows } from '#tables/core/TableWriter';
import { ChargeDayGiftConfigLO } from '#tables/gifts/ChargeDayGiftConfigLO';
import { DAY_PACKS } from './dayPacks';

export default rows(
  ChargeDayGiftConfigLO,
  DAY_PACKS.flatMap(({ id, days }) =>
    days.map((rewards, index) => ({
      id: id * 10 + index + 1,
      baseId: id,
      drawDay: index + 1,
      name: `第${'一二三'[index]}天`,
      rewards,
    })),
  ),
);
