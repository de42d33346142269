import { rows } from '#tables/core/TableWriter';
import { TurntableAchievementConfigLO } from '#tables/universePlate/TurntableAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { PLATE, stardust, tokens } from './activities';

export default rows(
  TurntableAchievementConfigLO,
  rowsOf(PLATE, [
    { times: 10, rewards: tokens(1) },
    { times: 30, rewards: `${stardust(30)},0_1_50` },
    { times: 60, rewards: tokens(3) },
    { times: 100, rewards: `${stardust(60)},2_1401_2` },
    { times: 200, rewards: `${tokens(5)},2_1302_1` },
    { times: 500, rewards: `${art(13)},${tokens(10)}` },
  ]),
);
