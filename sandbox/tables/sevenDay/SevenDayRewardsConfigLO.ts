import { rows } from '#tables/core/TableWriter';
import { SevenDayRewardsConfigLO } from '#tables/sevenDay/SevenDayRewardsConfigLO';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { BASE_ID, DAYS } from './sevenDays';

const TREASURES = ['2_1213_20', '2_1212_15', '2_1105_5', '2_1211_15', '2_1003_5', '2_1302_1', art(8)];

/** The row counts ten points for a yuan, but the toast of a player who is short of them speaks of yuan. */
const charged = (yuan: number) => `累充${yuan}元，计${yuan * 10}点`;

const giftsOf = (day: number) => [
  { desc: '掌柜见面礼', rewards: `0_1_${day * 10 + 10},2_1001_5` },
  {
    desc: '半价行囊',
    rewards: `2_1401_2,2_1102_${day * 20}`,
    costItems: '0_1_280',
    showCostItems: '0_1_560',
    limitTimes: 2,
  },
  {
    desc: '名侠珍藏',
    rewards: `${TREASURES[day - 1]},0_1_7000,2_1401_${day < 4 ? 50 : 80}`,
    chargeId: goodsOfPrice(day < 4 ? 6 : 30),
    chargeDesc: '十倍超值',
  },
  {
    desc: charged(day * 30),
    rewards: `2_1003_${day},2_1103_10`,
    type: 'ACTIVITY_CHARGE',
    content: `${day * 3000}`,
  },
  {
    desc: charged(day * 60),
    rewards: '2_1302_1',
    costItems: '0_1_388',
    showCostItems: '0_1_680',
    type: 'ACTIVITY_CHARGE',
    content: `${day * 6000}`,
  },
];

export default rows(
  SevenDayRewardsConfigLO,
  DAYS.flatMap((day) =>
    giftsOf(day).map((gift, sort) => ({ id: day * 10 + sort, baseId: BASE_ID, day, sort, limitTimes: 1, ...gift })),
  ),
);
