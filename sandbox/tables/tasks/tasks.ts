import { levelOf } from '#sandbox/functions/levels';
import { Plot } from '../guides/plots';
import type { DailyPlan, TrunkPlan } from './plans';
import { REALM_LEVEL, REALMS } from './realms';
import { byTaskBar, END_OF_ROAD, opening } from './road';

const rise = { template: 'BoundaryBreakGuide', templateComplete: 'BoundaryBreakBackGuide' };

function realm(id: number): TrunkPlan {
  const { name, playerLevel: level } = REALMS[id - 1] ?? { name: '', playerLevel: 1 };
  return { level, order: 1, text: `境界达到${name}`, counts: `BOUNDARY:${id}`, go: 'BOUNDARY', guide: rise };
}

export const trunk: TrunkPlan[] = [
  {
    level: 1,
    order: -9,
    text: '拜别师门，初入江湖',
    counts: 'LOGIN',
    rewards: '0_0_2000',
  },
  {
    level: 4,
    order: 1,
    text: '在行囊中打开1个锦囊',
    counts: 'OPEN_BOX',
    go: 'BACKPACK',
    guide: byTaskBar('ITEM_BACKPACK', 'BackpackWin/openAllBtn', 'BackpackBatchUseWin/useBtn'),
  },
  opening(levelOf('DAILY_TASK_ENTER'), '日常'),
  {
    level: 9,
    text: '领取1次每日任务奖励',
    counts: 'DAILY_TASK_DRAWN',
    go: 'DAILY_TASK_ENTER',
    guide: byTaskBar('DailyTaskWin/drawBtn'),
  },
  opening(REALM_LEVEL, '境界'),
  {
    level: END_OF_ROAD,
    order: 99,
    text: '学成出师',
    counts: 'LOGIN',
    rewards: '0_1_1000,2_3901_10',
    guide: { plotId: Plot.END_OF_ROAD },
  },
  ...[2, 3, 4, 6, 8, 9].map(realm),
  { ...realm(7), rewards: '0_1_1000,2_1302_1' },
];

export const daily: DailyPlan[] = [
  { text: '每日登录', counts: 'LOGIN', go: 'MAIN_ENTER', score: 20, rewards: '0_1_20,2_1304_1' },
  { text: '打开1个宝匣或锦囊', counts: 'OPEN_BOX', go: 'BACKPACK', score: 20, rewards: '0_0_3000,2_1102_10' },
  { text: '消耗1万铜钱', counts: 'SPEND_CURRENCY_0', complete: 10_000, go: 'CULTIVATE_ENTER' },
];

export const weekly: DailyPlan[] = [
  { text: '本周登录5天', counts: 'LOGIN', complete: 5, go: 'MAIN_ENTER', score: 100, rewards: '0_1_100,2_1401_2' },
  { text: '打开10个宝匣或锦囊', counts: 'OPEN_BOX', complete: 10, go: 'BACKPACK', rewards: '0_1_50,2_1103_10' },
  { text: '领取15次每日任务奖励', counts: 'DAILY_TASK_DRAWN', complete: 15, go: 'DAILY_TASK_ENTER', score: 100 },
  { text: '消耗10万铜钱', counts: 'SPEND_CURRENCY_0', complete: 100_000, go: 'CULTIVATE_ENTER' },
];
