import { rows } from '#tables/core/TableWriter';
import { BossSettingLO } from '#tables/famousBoss/BossSettingLO';
import { DEMON_LEVEL, DEMONS } from './invasion';

export default rows(
  BossSettingLO,
  Object.values(DEMONS).map((name, index) => ({ id: index + 1, name, level: DEMON_LEVEL })),
);
