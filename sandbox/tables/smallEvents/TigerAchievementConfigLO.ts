import { rows } from '#tables/core/TableWriter';
import { TigerAchievementConfigLO } from '#tables/smallEvents/TigerAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { SLOT_MACHINE } from './activities';

export default rows(
  TigerAchievementConfigLO,
  rowsOf(SLOT_MACHINE, [
    { times: 2, rewards: '2_1102_30' },
    { times: 5, rewards: '0_1_100' },
    { times: 10, rewards: '2_1401_3' },
    { times: 20, rewards: '2_1003_3' },
    { times: 40, rewards: '2_1302_1' },
    { times: 80, rewards: art(20) },
  ]),
);
