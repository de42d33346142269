import { rows } from '#tables/core/TableWriter';
import { FundGiftBaseConfigLO } from '#tables/lottery/FundGiftBaseConfigLO';
import { rowsOf } from '../activity/activityRows';
import { THEME_ARTS, UP_STAR } from './activities';

export default rows(
  FundGiftBaseConfigLO,
  rowsOf(
    UP_STAR,
    THEME_ARTS.map((baseId) => ({ baseId })),
  ),
);
