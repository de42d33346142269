import { rows } from '#tables/core/TableWriter';
import { CommonGiftConfigLO } from '#tables/gifts/CommonGiftConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { DAILY_GIFTS, GROWTH_GIFTS, MONTH_GIFTS, NEW_SERVER_GIFTS, WEEK_GIFTS } from './activities';

type Price = Parameters<typeof goodsOfPrice>[0];

const free = (name: string, rewards: string) => ({ name, rewards, buyLimit: 1 });
const video = (name: string, rewards: string) => ({ name, rewards, advertisement: true, buyLimit: 2 });
const gold = (name: string, rewards: string, price: number, buyLimit = 1) => ({
  name,
  rewards,
  costs: `0_1_${price}`,
  buyLimit,
  discountDesc: 2,
});
const money = (name: string, rewards: string, yuan: Price, buyLimit = 1) => ({
  name,
  rewards,
  chargeId: goodsOfPrice(yuan),
  buyLimit,
  discountDesc: yuan <= 6 ? 10 : yuan <= 30 ? 6.5 : 4.2,
});

/** Each list is one activity, which offers its gifts one after the other. */
const DAILY = [
  [free('晨起一盏茶', '0_1_20,2_1001_3'), money('午后小酌', '0_1_600,2_1501_60,2_1003_10', 6)],
  [video('听书赏钱', '0_1_15,2_1102_10')],
  [gold('行脚干粮', '2_1303_2,2_1305_1', 100, 2)],
  [money('拜师束脩', '0_1_600,2_1401_20', 6), money('名师指点', '0_1_3000,2_1401_60,2_1101_200', 30)],
  [money('铸剑炉火', '2_1103_200,0_1_6800,2_1801_100', 68, 3)],
];
const NEW_SERVER = [
  [free('开山贺礼', '0_1_88,2_1301_1'), money('初入江湖', `${art(13)},0_1_5400`, 6)],
  [
    money('名动一方', `${art(18)},0_1_15600,2_1102_1000`, 30),
    money('威震八方', `${art(22)},0_1_23600,2_1102_2000`, 68),
  ],
  [gold('镖局红包', '2_1401_3,2_1002_5', 288, 2)],
  [video('街头卖艺', '0_1_20,2_1001_2')],
  [{ ...money('开宗立派', `${art(24)},0_1_12800,2_1003_50`, 128), showHours: 48 }],
];
const GROWTH = [
  [free('扎马步', '2_1102_20'), gold('打木桩', '2_1102_80', 45), money('破瓶颈', '2_1102_3000,0_1_1200,2_1003_10', 12)],
  [gold('淬精钢', '2_1104_20,2_1103_1', 100, 3), money('炼玄铁', '2_1103_300,0_1_3000', 30)],
  [video('观棋悟道', '2_1101_5'), money('闭关七日', '2_1305_50,2_1003_40,0_1_6800', 68)],
];

export default rows(CommonGiftConfigLO, [
  ...rowsOf(WEEK_GIFTS, [
    free('每周薄礼', '0_1_50,2_1002_2'),
    video('茶馆闲谈', '2_1401_1'),
    gold('游商货担', '2_1304_2,2_1104_10', 50, 3),
    money('侠客行囊', '0_1_3000,2_1401_60,2_1501_30', 30, 2),
    money('藏经阁钥', `${art(19)},0_1_33000,2_1401_20,2_1101_500`, 98),
  ]),
  ...rowsOf(MONTH_GIFTS, [
    free('月初例钱', '0_1_100,2_1301_1'),
    gold('百草药箱', '2_1003_2,2_1002_10', 580, 2),
    money('天蚕宝匣', '2_1105_100,0_1_6800,2_1103_200', 68, 3),
    money('群侠来投', '2_1401_300,0_1_19800', 198, 2),
    money('绝世秘藏', `${art(25)},0_1_108000,2_1302_20`, 328),
  ]),
  ...DAILY_GIFTS.flatMap((id, index) => rowsOf(id, DAILY[index]?.map((gift) => ({ ...gift, dailyReset: true })) ?? [])),
  ...NEW_SERVER_GIFTS.flatMap((id, index) => rowsOf(id, NEW_SERVER[index] ?? [])),
  ...GROWTH_GIFTS.flatMap((id, index) => rowsOf(id, GROWTH[index] ?? [])),
]);
