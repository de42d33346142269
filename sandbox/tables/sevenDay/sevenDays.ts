import type { TaskPlan } from '../tasks/plans';

export const SEVEN_DAY = 801;
export const BASE_ID = 1;
export const DAYS = [1, 2, 3, 4, 5, 6, 7];

const FIRST_TASK = 119_001;

const level = (complete: number) => ({ text: `等级达到${complete}级`, counts: 'LEVEL', complete, go: 'MAIN_ENTER' });

/** The two tabs of a day: what grows by itself, and what the player sets out to do. */
function teamsOf(day: number): TaskPlan[][] {
  return [
    [
      { ...level(day * 10), rewards: `0_1_${day * 30},2_1102_${day * 10}` },
      { ...level(day * 10 + 5), rewards: `2_1401_${day},0_0_${day * 10_000}` },
      { text: `累计登录${day}天`, counts: 'LOGIN', complete: day, go: 'MAIN_ENTER', rewards: '0_1_50,2_1304_1' },
      {
        text: `击败${day * 300}名敌人`,
        counts: 'KILL_MONSTER',
        complete: day * 300,
        go: 'MAIN_ENTER',
        rewards: `2_1103_${day * 2},2_1104_20`,
      },
    ],
    [
      {
        text: `打开${day * 2}个宝匣或锦囊`,
        counts: 'OPEN_BOX',
        complete: day * 2,
        go: 'BACKPACK',
        rewards: '2_1002_3,0_1_30',
      },
      {
        text: `在商城购买${day}次`,
        counts: 'MALL_BUY',
        complete: day,
        go: 'MALL_ENTER',
        rewards: '2_1303_1,0_0_20000',
      },
      {
        text: `消耗${day * 200}元宝`,
        counts: 'SPEND_CURRENCY_1',
        complete: day * 200,
        go: 'MALL_ENTER',
        rewards: '2_1003_1,2_1211_3',
      },
    ],
  ];
}

export const TASKS = DAYS.flatMap((dayId) =>
  teamsOf(dayId).flatMap((plans, team) => plans.map((plan, sort) => ({ ...plan, dayId, team, sort }))),
).map((task, index) => ({ ...task, eventId: FIRST_TASK + index }));
