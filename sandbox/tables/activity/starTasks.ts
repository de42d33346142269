import { activityTasks } from './activityRows';

export const ACTIVITY_STAR = 1501;

export const STAR_TASKS = activityTasks(ACTIVITY_STAR, [
  { text: '打开3个宝匣或锦囊', counts: 'OPEN_BOX', complete: 3, go: 'BACKPACK', rewards: '0_1_50,2_1001_10' },
  { text: '击败200名敌人', counts: 'KILL_MONSTER', complete: 200, go: 'MAIN_ENTER', rewards: '0_1_60,2_1102_20' },
  { text: '累计登录3天', counts: 'LOGIN', complete: 3, go: 'MAIN_ENTER', rewards: '2_1401_2,0_0_20000' },
  {
    text: '打开20个宝匣或锦囊',
    counts: 'OPEN_BOX',
    complete: 20,
    go: 'BACKPACK',
    rewards: '2_1103_5,0_1_80,2_1104_30',
  },
  {
    text: '消耗50万铜钱',
    counts: 'SPEND_CURRENCY_0',
    complete: 500_000,
    go: 'CULTIVATE_ENTER',
    rewards: '2_1003_2,0_1_100',
  },
  {
    text: '消耗3000元宝',
    counts: 'SPEND_CURRENCY_1',
    complete: 3000,
    go: 'MALL_ENTER',
    rewards: '2_1302_1,2_1401_5,2_1105_2',
  },
]);
