import { levelOf } from '../../functions/levels';
import { PEARL } from '../gifts/activities';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { eventIdOf, type TaskPlan } from '../tasks/plans';

// The ids of the funds' activities, and of the points that their tasks pay.
export const GROWTH_FUND = 201;
export const MASTER_FUND = 202;
export const CLIMB_FUND = 209;
export const LOULAN_FUND = 210;
export const PEARL_FUND = 211;
export const DICE_FUND = 212;
export const SUMMER_FUND = 213;
export const UNIVERSE_FUND = 214;
export const THEME_FUND = 215;
const IMMORTAL_FUND = 216;

export const LOULAN_GIFT = 1230;

export interface SampleFund {
  id: number;
  clientType: string;
  /** "window|tab" when its tab has a title of its own. */
  title: string;
  emblem: string;
  color: string;
  slogan: string;
  /** The player level that opens it. */
  level: number;
  box?: string;
  conditionType: string;
  /** The heading over the column of conditions. */
  measure: string;
  steps: readonly number[];
  /** Left out where the fund is not for sale. */
  chargeId?: number;
  /** Every level pays some of this, and the last one the prize. */
  material: string;
  prize: string;
  /** How many times its price the fund gives; 12 if left out, and 8 where it ends. */
  multiple?: number;
  after?: number;
  link?: string;
  /** Left out where the fund never ends. */
  days?: number;
  points?: { name: string; url: string; ofVeteran: number };
  tasks?: readonly (TaskPlan & { points: number })[];
  /** Its tab has no list of tasks: the server pays them by itself. */
  paysTasks?: boolean;
}

const steps = (first: number, step: number, count: number) =>
  Array.from({ length: count }, (_, index) => first + step * index);

const ERRANDS = [
  { text: '每日登录', counts: 'LOGIN', go: 'MAIN_ENTER', points: 100 },
  { text: '打开3个宝匣或锦囊', counts: 'OPEN_BOX', complete: 3, go: 'BACKPACK', points: 100 },
  { text: '击败100名敌人', counts: 'KILL_MONSTER', complete: 100, go: 'MAIN_ENTER', points: 50 },
  { text: '在商城购买1次', counts: 'MALL_BUY', go: 'MALL_ENTER', points: 50 },
  { text: '消耗500元宝', counts: 'SPEND_CURRENCY_1', complete: 500, go: 'MALL_ENTER', points: 100 },
];

const ofProgress = { box: 'FUND', chargeId: goodsOfPrice(68) };
const ofPoints = { conditionType: 'INTEGRAL_COUNT', measure: '积分', steps: steps(100, 100, 12), tasks: ERRANDS };
const ofDays = { measure: '天数', steps: steps(1, 1, 7), days: 14, chargeId: goodsOfPrice(30) };
const growth = {
  ...ofProgress,
  clientType: 'FUND_GROWTH',
  title: '成长基金|成长',
  emblem: 'bonsai-tree',
  color: 'green',
  level: 13,
  conditionType: 'LEVEL',
  measure: '等级',
  material: '2_1102_400',
};

export const FUNDS: readonly SampleFund[] = [
  {
    ...growth,
    id: GROWTH_FUND,
    slogan: '初入江湖，步步有赏',
    steps: steps(10, 10, 8),
    chargeId: goodsOfPrice(30),
    prize: art(18),
  },
  {
    ...growth,
    id: MASTER_FUND,
    after: GROWTH_FUND,
    slogan: '登堂入室，更上层楼',
    steps: steps(90, 10, 10),
    prize: art(24),
  },
  {
    ...ofProgress,
    id: 203,
    clientType: 'FUND_ADVENTURE',
    title: '闯荡基金|闯荡',
    emblem: 'mountain-road',
    color: 'orange',
    slogan: '一路斩将，一路得金',
    level: 15,
    conditionType: 'MAIN_LINE',
    measure: '关卡',
    steps: steps(4, 4, 10),
    material: '2_1401_20',
    prize: art(22),
  },
  {
    ...ofProgress,
    id: 204,
    clientType: 'FUND_EQUIPMENT',
    title: '神兵基金|神兵',
    emblem: 'anvil',
    color: 'teal',
    slogan: '百炼成钢，神兵在手',
    level: 19,
    conditionType: 'HANG_LEVEL',
    measure: '关卡',
    steps: steps(5, 5, 8),
    material: '2_1103_100',
    prize: '2_1105_20',
  },
  {
    ...ofProgress,
    id: 205,
    clientType: 'FUND_LOTTERY',
    title: '登塔基金|登塔',
    emblem: 'pagoda',
    color: 'blue',
    slogan: '试炼塔上，层层藏宝',
    level: levelOf('TOWER'),
    conditionType: 'TOWER_LEVEL',
    measure: '塔层',
    steps: steps(5, 5, 8),
    material: '2_1101_200',
    prize: art(19),
    multiple: 7,
  },
  {
    ...ofProgress,
    id: 206,
    clientType: 'FUND_ARENA',
    title: '英雄擂基金|英雄擂',
    emblem: 'crossed-swords',
    color: 'red',
    slogan: '不论胜负，出剑有赏',
    level: levelOf('ARENA_ENTER'),
    conditionType: 'ARENA_CHALLENGE',
    measure: '英雄擂',
    steps: steps(10, 20, 8),
    material: '2_1003_10',
    prize: art(25),
  },
  {
    ...ofProgress,
    id: 207,
    clientType: 'FUND_TRAIN_TOWER',
    title: '大秘境基金|大秘境',
    emblem: 'mountain-cave',
    color: 'purple',
    slogan: '大秘境无尽，厚礼不绝',
    level: levelOf('ENDLESS'),
    conditionType: 'ENDLESS_PASS',
    measure: '关数',
    steps: steps(5, 5, 8),
    material: '2_1801_100',
    prize: '2_1302_3',
    multiple: 6,
  },
  {
    ...ofProgress,
    id: 208,
    clientType: 'FUND_TEAM_TOWER',
    title: '达摩基金|达摩',
    emblem: 'meditation',
    color: 'gold',
    slogan: '面壁九年，一朝破阵',
    level: levelOf('BODBIDHARMA_TRAIL'),
    conditionType: 'DHARMA',
    measure: '波次',
    steps: steps(5, 5, 8),
    material: '2_1305_10',
    prize: '2_1602_1',
  },
  {
    ...ofPoints,
    id: CLIMB_FUND,
    clientType: 'FUND_CLIMB',
    title: '华山登顶',
    emblem: 'mountaintop',
    color: 'blue',
    slogan: '一步一景，绝顶有赏',
    level: 26,
    days: 14,
    material: '2_1002_3',
    prize: art(13),
    points: { name: '登山步数', url: 'footprint', ofVeteran: 340 },
  },
  {
    ...ofPoints,
    id: LOULAN_FUND,
    clientType: 'LOULAN_FUND',
    title: '楼兰战令|战令',
    emblem: 'camel',
    color: 'orange',
    slogan: '黄沙百战，终破楼兰',
    level: levelOf('LOULAN_BOX'),
    box: 'LOULAN_BOX',
    measure: '等级',
    days: 14,
    chargeId: goodsOfPrice(98),
    material: '2_1402_20',
    prize: art(25),
    link: 'LOULAN_DAILY_REWARD',
    points: { name: '楼兰战功', url: 'camel', ofVeteran: 150 },
  },
  {
    ...ofPoints,
    id: PEARL_FUND,
    clientType: 'PEARL_FUND',
    title: '明珠回馈|回馈',
    emblem: 'oyster-pearl',
    color: 'teal',
    slogan: '每日用珠，积光得礼',
    level: 36,
    box: 'SUMMER',
    days: 14,
    material: '2_1304_1',
    prize: '2_1302_2',
    points: { name: '珠光', url: 'sparkles', ofVeteran: 260 },
    tasks: [10, 50, 200].map((complete) => ({
      text: `消耗${complete}颗南海明珠`,
      counts: `SPEND_ITEM_${PEARL}`,
      complete,
      points: 100,
    })),
    paysTasks: true,
  },
  {
    ...ofDays,
    id: DICE_FUND,
    clientType: 'RICH_MAN_FUND',
    title: '云游战令|战令',
    emblem: 'rolling-dices',
    color: 'red',
    slogan: '七日云游，日日有礼',
    level: levelOf('RICH_MAN_BOX'),
    box: 'RICH_MAN_BOX',
    conditionType: 'RICH_MAN_DAY',
    material: '2_1501_30',
    prize: art(19),
  },
  {
    ...ofPoints,
    id: SUMMER_FUND,
    clientType: 'SUMMER_FUND',
    title: '采莲基金|基金',
    emblem: 'lotus',
    color: 'green',
    slogan: '江南可采莲，莲子换珍宝',
    level: 36,
    box: 'SUMMER',
    days: 14,
    chargeId: goodsOfPrice(68),
    material: `2_${PEARL}_100`,
    prize: art(22),
    points: { name: '莲子', url: 'plant-seed', ofVeteran: 230 },
  },
  {
    ...ofDays,
    id: UNIVERSE_FUND,
    clientType: 'UNIVERSE_PLATE_FUND',
    title: '乾坤战令|战令',
    emblem: 'trigram-compass',
    color: 'purple',
    slogan: '斗转星移，七日来复',
    level: levelOf('UNIVERSE_PLATE'),
    box: 'UNIVERSE_PLATE',
    conditionType: 'ACTIVITY_DAY',
    material: '2_1922_10',
    prize: art(24),
  },
  {
    ...ofPoints,
    id: THEME_FUND,
    clientType: 'THEME_FUND',
    title: '传灯战令|战令',
    emblem: 'asian-lantern',
    color: 'blue',
    slogan: '每日充值，添灯得礼',
    level: 29,
    box: 'THEME_BOX',
    days: 10,
    chargeId: goodsOfPrice(128),
    material: '2_1401_30',
    prize: art(18),
    link: 'ACCUMULATE_CHARGE_TEMPLATE',
    points: { name: '花灯', url: 'asian-lantern', ofVeteran: 470 },
    tasks: [6, 30, 68].map((yuan) => ({ text: `充值${yuan}元`, counts: 'CHARGE', complete: yuan * 100, points: 100 })),
    paysTasks: true,
  },
  {
    ...ofPoints,
    id: IMMORTAL_FUND,
    clientType: 'IMMORTAL_PREDESTINATION_FUND',
    title: '仙缘奇遇|宝录',
    emblem: 'scroll-unfurled',
    color: 'purple',
    slogan: '积得仙缘，自有仙赏',
    level: 49,
    box: 'IMMORTAL_PREDESTINATION',
    days: 14,
    chargeId: goodsOfPrice(68),
    material: '2_1501_50',
    prize: art(25),
    points: { name: '仙缘', url: 'feather', ofVeteran: 250 },
  },
];

const SMALL_GIFTS = ['0_1_20', '2_1001_5', '2_1301_1', '0_0_20000'];

/** The fund's row of `FundBaseConfigLO`, whose number is not that of the activity. */
export const baseIdOf = ({ id }: SampleFund) => id - 200;

/** The levels of a fund as its tables have them. */
export function levelsOf(fund: SampleFund) {
  const { id, steps, points, days, chargeId, material, prize } = fund;
  return steps.map((step, index) => {
    const main = index === steps.length - 1 ? prize : material;
    const small = SMALL_GIFTS[index % SMALL_GIFTS.length];
    return {
      id: id * 100 + index + 1,
      baseId: baseIdOf(fund),
      // Points and days both go by the activity's id.
      content: points || days ? `${id},${step}` : `${step}`,
      freeRewards: chargeId ? small : `${main},${small}`,
      ...(chargeId && { chargeRewards: `0_1_7200,${main}` }),
    };
  });
}

/** The tasks of a fund as its tables have them. */
export function tasksOf(fund: SampleFund) {
  return (fund.tasks ?? []).map((task, index) => {
    const id = fund.id * 100 + index + 1;
    return { ...task, id, baseId: baseIdOf(fund), eventId: eventIdOf(id), rewards: `3_${fund.id}_${task.points}` };
  });
}
