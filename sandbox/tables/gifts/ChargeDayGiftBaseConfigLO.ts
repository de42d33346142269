import { rows } from '#tables/core/TableWriter';
import { ChargeDayGiftBaseConfigLO } from '#tables/gifts/ChargeDayGiftBaseConfigLO';
import { DAY_PACKS } from './dayPacks';

export default rows(
  ChargeDayGiftBaseConfigLO,
  DAY_PACKS.map(({ days: _days, ...pack }) => pack),
);
