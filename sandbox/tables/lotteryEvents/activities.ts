import { activityTasks } from '../activity/activityRows';
import type { TaskPlan } from '../tasks/plans';

export const THEME_LOTTERY = 3401;
export const THEME_TRIAL = 3301;
export const UP_STAR = 3501;
export const THEME_TASKS = 3601;
export const THEME_SIGN = 920;
export const THEME_BOOST = 1120;
export const CARD_FLIP = 1701;
export const CARD_FLIP_TASKS = 1520;
export const THOUSAND = 2301;

/** The items that pay for a themed draw and for a card. */
export const INSIGHT = 7311;
export const JADE_SLIP = 7312;
export const insights = (count: number) => `2_${INSIGHT}_${count}`;
export const slips = (count: number) => `2_${JADE_SLIP}_${count}`;

/** The great arts that the theme offers. */
export const THEME_ARTS = [25, 24, 8, 26];
/** The row of the theme's grand prize at this place. */
export const themeGrandId = (place: number) => THEME_LOTTERY * 100 + 51 + place;
export const TRIAL_BOSS = THEME_TRIAL * 100;

const plansOfDay = (day: number): TaskPlan[] => [
  { text: `累计登录${day}天`, counts: 'LOGIN', complete: day, go: 'MAIN_ENTER', rewards: `0_1_30,${insights(1)}` },
  {
    text: `击败${100 * day}名敌人`,
    counts: 'KILL_MONSTER',
    complete: 100 * day,
    go: 'MAIN_ENTER',
    rewards: `${insights(1)},2_1102_20`,
  },
  {
    text: `挑战${day}次魔头试炼`,
    counts: 'THEME_TRIAL',
    complete: day,
    go: 'THEME_TRIAL',
    rewards: `${insights(1)},0_0_20000`,
  },
  {
    text: `参悟绝学${10 * day}次`,
    counts: 'THEME_DRAW',
    complete: 10 * day,
    go: 'THEME_LOTTERY_MAIN',
    rewards: `${insights(1 + day)},2_1401_1`,
  },
];

export const DAY_TASKS = activityTasks(
  THEME_TASKS,
  [1, 2, 3, 4, 5, 6, 7].flatMap((day) => plansOfDay(day).map((plan) => ({ ...plan, day }))),
);

export const FLIP_TASKS = activityTasks(CARD_FLIP_TASKS, [
  { text: '击败100名敌人', counts: 'KILL_MONSTER', complete: 100, go: 'MAIN_ENTER', rewards: slips(3) },
  { text: '打开5个宝匣或锦囊', counts: 'OPEN_BOX', complete: 5, go: 'BACKPACK', rewards: slips(3) },
  { text: '累计登录3天', counts: 'LOGIN', complete: 3, go: 'MAIN_ENTER', rewards: `${slips(5)},0_1_50` },
  { text: '翻开30张牌', counts: 'CARD_FLIP', complete: 30, go: 'LOTTERY_SELECT', rewards: `${slips(6)},2_1401_1` },
  { text: '击败1000名敌人', counts: 'KILL_MONSTER', complete: 1000, go: 'MAIN_ENTER', rewards: slips(10) },
  {
    text: '消耗5000元宝',
    counts: 'SPEND_CURRENCY_1',
    complete: 5000,
    go: 'MALL_ENTER',
    rewards: `${slips(20)},2_1302_1`,
  },
]);
