import type { DailyPlan, TrunkPlan } from './plans';

const toTaskBar = { template: 'ClickTaskGuide', templateComplete: 'MainBackGuide' };
const rise = { template: 'BoundaryBreakGuide', templateComplete: 'BoundaryBreakBackGuide' };

export const trunk: TrunkPlan[] = [
  { level: 1, order: -9, text: '拜别师门，初入江湖', counts: 'LOGIN', rewards: '0_0_2000,2_1304_1', guide: toTaskBar },
  {
    level: 1,
    order: -8,
    text: '在行囊中打开1个锦囊',
    counts: 'OPEN_BOX',
    go: 'BACKPACK',
    guide: { ...toTaskBar, plotId: 1 },
  },
  { level: 10, text: '境界达到略有小成', counts: 'BOUNDARY', complete: 2, go: 'BOUNDARY', guide: rise },
  { level: 15, text: '领取1次每日任务奖励', counts: 'DAILY_TASK_DRAWN', go: 'DAILY_TASK_ENTER' },
  { level: 20, text: '境界达到登堂入室', counts: 'BOUNDARY', complete: 3, go: 'BOUNDARY' },
  { level: 35, text: '境界达到融会贯通', counts: 'BOUNDARY', complete: 4, go: 'BOUNDARY' },
  { level: 60, text: '境界达到出神入化', counts: 'BOUNDARY', complete: 6, go: 'BOUNDARY' },
  {
    level: 80,
    text: '境界达到天人合一',
    counts: 'BOUNDARY',
    complete: 8,
    go: 'BOUNDARY',
    rewards: '0_1_1000,2_1302_1',
  },
];

export const daily: DailyPlan[] = [
  { text: '每日登录', counts: 'LOGIN', go: 'MAIN_ENTER', score: 20, rewards: '0_1_20,2_1304_1' },
  { text: '打开1个宝匣或锦囊', counts: 'OPEN_BOX', go: 'BACKPACK', score: 20, rewards: '0_0_3000,2_1102_10' },
  { text: '消耗10000铜钱', counts: 'SPEND_CURRENCY_0', complete: 10_000, go: 'CULTIVATE_ENTER' },
];

export const weekly: DailyPlan[] = [
  { text: '本周登录5天', counts: 'LOGIN', complete: 5, go: 'MAIN_ENTER', score: 100, rewards: '0_1_100,2_1401_2' },
  { text: '打开10个宝匣或锦囊', counts: 'OPEN_BOX', complete: 10, go: 'BACKPACK', rewards: '0_1_50,2_1103_10' },
  { text: '领取15次每日任务奖励', counts: 'DAILY_TASK_DRAWN', complete: 15, go: 'DAILY_TASK_ENTER', score: 100 },
  { text: '消耗100000铜钱', counts: 'SPEND_CURRENCY_0', complete: 100_000, go: 'CULTIVATE_ENTER' },
];
