import { activityTasks } from '../activity/activityRows';

export const PLATE = 3201;
export const PLATE_TASKS = 1560;
export const PLATE_GIFTS = 1160;
export const PLATE_CHARGE = 760;
export const PLATE_MALL = 'MALL_UNIVERSE';

/** The item that pays for a draw. */
export const TOKEN = 4791;
export const tokens = (count: number) => `2_${TOKEN}_${count}`;
/** What the inner ring gives for the event's shop. */
export const STARDUST = 4792;
export const stardust = (count: number) => `2_${STARDUST}_${count}`;

export const TASKS = activityTasks(PLATE_TASKS, [
  { text: '累计登录2天', counts: 'LOGIN', complete: 2, go: 'MAIN_ENTER', rewards: tokens(2) },
  { text: '击败300名敌人', counts: 'KILL_MONSTER', complete: 300, go: 'MAIN_ENTER', rewards: tokens(2) },
  {
    text: '转动乾坤宝盘10次',
    counts: 'PLATE_DRAW',
    complete: 10,
    go: 'UNIVERSE_PLATE_MAIN',
    rewards: `${tokens(2)},${stardust(20)}`,
  },
  { text: '打开10个宝匣或锦囊', counts: 'OPEN_BOX', complete: 10, go: 'BACKPACK', rewards: tokens(3) },
  { text: '消耗2000元宝', counts: 'SPEND_CURRENCY_1', complete: 2000, go: 'MALL_ENTER', rewards: tokens(5) },
  {
    text: '转动乾坤宝盘50次',
    counts: 'PLATE_DRAW',
    complete: 50,
    go: 'UNIVERSE_PLATE_MAIN',
    rewards: `${tokens(8)},2_1302_1`,
  },
]);
