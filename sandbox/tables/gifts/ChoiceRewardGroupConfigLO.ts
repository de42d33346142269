import { rows } from '#tables/core/TableWriter';
import { ChoiceRewardGroupConfigLO } from '#tables/gifts/ChoiceRewardGroupConfigLO';
import { art } from '../martialArts/martialArts';

const GROUPS = [
  ['2_1102_30', '2_1101_10', '2_1104_10', '2_1002_3', '2_1501_2', '2_1801_5'],
  ['2_1401_3', '2_1103_10', '2_1105_3', '2_1003_1'],
  [18, 19, 20, 21, 22, 23, 28, 31].map((artId) => art(artId)),
];

export default rows(
  ChoiceRewardGroupConfigLO,
  GROUPS.flatMap((rewards, place) =>
    rewards.map((reward, index) => ({ id: (place + 1) * 100 + index + 1, group: place + 1, reward })),
  ),
);
