import { rows } from '#tables/core/TableWriter';
import { BossSettingLO } from '#tables/famousBoss/BossSettingLO';
import { DEMONS } from './invasion';

export default rows(
  BossSettingLO,
  DEMONS.map((name, index) => ({ id: index + 1, name, level: 200 })),
);
