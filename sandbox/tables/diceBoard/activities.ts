import { activityTasks } from '../activity/activityRows';

export const DICE_BOARD = 1601;
export const DICE_TASKS = 1540;
export const DICE_GIFTS = 1240;
export const DICE_EXCHANGE = 1140;
export const DICE_CHARGE = 740;

/** The item that pays for a throw. */
export const DICE = 4741;
export const dice = (count: number) => `2_${DICE}_${count}`;

export const BOARD_TASKS = activityTasks(DICE_TASKS, [
  { text: '累计登录2天', counts: 'LOGIN', complete: 2, go: 'MAIN_ENTER', rewards: `${dice(5)},0_1_30` },
  { text: '击败200名敌人', counts: 'KILL_MONSTER', complete: 200, go: 'MAIN_ENTER', rewards: dice(5) },
  { text: '投掷20枚骰子', counts: 'DICE_THROW', complete: 20, go: 'RICH_MAN', rewards: `${dice(5)},2_1401_1` },
  { text: '打开10个宝匣或锦囊', counts: 'OPEN_BOX', complete: 10, go: 'BACKPACK', rewards: `${dice(6)},2_1102_20` },
  { text: '投掷100枚骰子', counts: 'DICE_THROW', complete: 100, go: 'RICH_MAN', rewards: `${dice(15)},2_1302_1` },
  { text: '消耗2000元宝', counts: 'SPEND_CURRENCY_1', complete: 2000, go: 'MALL_ENTER', rewards: dice(20) },
]);
