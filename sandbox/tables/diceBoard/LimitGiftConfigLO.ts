import { rows } from '#tables/core/TableWriter';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { DICE_EXCHANGE } from './activities';

const goods = (name: string, rewards: string, costItems: string, totalLimit: number) => ({
  name,
  rewards,
  costItems,
  totalLimit,
});

export default rows(
  LimitGiftConfigLO,
  rowsOf(DICE_EXCHANGE, [
    goods('江南图卷', art(22), '0_1_2880', 1),
    goods('塞北良驹', '2_1302_1', '0_1_680', 3),
    goods('蜀中药匣', '2_1003_1', '0_1_300', 5),
    goods('岭南奇石', '2_1103_10', '0_1_200', 10),
    goods('东海明珠', '2_1401_2', '0_1_180', 10),
    goods('西域葡萄', '2_1102_30', '0_1_90', 20),
  ]),
);
