import { Enum } from './core/Enum';

/** The types of conditions that the tables name. */
export class ConditionType extends Enum {
  static readonly LEVEL = new ConditionType('LEVEL', 0);
  static readonly MAIN_LINE = new ConditionType('MAIN_LINE', 1);
  static readonly TASK = new ConditionType('TASK', 2);
  static readonly SKIP_FIGHT = new ConditionType('SKIP_FIGHT', 3);
  static readonly OPEN_SERVER = new ConditionType('OPEN_SERVER', 4);
  static readonly OPEN_SERVER_SPECIFY_TIME = new ConditionType('OPEN_SERVER_SPECIFY_TIME', 5);
  static readonly FINISH_TASK_AMOUNT = new ConditionType('FINISH_TASK_AMOUNT', 6);
  static readonly INTEGRAL_COUNT = new ConditionType('INTEGRAL_COUNT', 7);
  static readonly CROSS_ARENA_WIN = new ConditionType('CROSS_ARENA_WIN', 8);
  static readonly MONTH_CARD = new ConditionType('MONTH_CARD', 9);
  static readonly INTEGRAL_SEASON = new ConditionType('INTEGRAL_SEASON', 10);
  static readonly OPEN_SERVERS = new ConditionType('OPEN_SERVERS', 11);
  static readonly BOUNDARY = new ConditionType('BOUNDARY', 12);
  static readonly ABATTOIR = new ConditionType('ABATTOIR', 13);
  static readonly CHARGE_AMOUNT = new ConditionType('CHARGE_AMOUNT', 14);
  static readonly FUND_SYS = new ConditionType('FUND_SYS', 15);
  static readonly TOWER = new ConditionType('TOWER', 16);
  static readonly ARENA_CHALLENGE = new ConditionType('ARENA_CHALLENGE', 17);
  static readonly ENDLESS_PASS = new ConditionType('ENDLESS_PASS', 18);
  static readonly DAILY_SINGLE_PASS = new ConditionType('DAILY_SINGLE_PASS', 19);
  static readonly FIRST_CHARGE = new ConditionType('FIRST_CHARGE', 20);
  static readonly DARK_SINGLE = new ConditionType('DARK_SINGLE', 21);
  static readonly CORPS_LEVEL = new ConditionType('CORPS_LEVEL', 22);
  static readonly INSTALLATION_LEVEL = new ConditionType('INSTALLATION_LEVEL', 23);
  static readonly PET_OWNER = new ConditionType('PET_OWNER', 24);
  static readonly TOWER_LEVEL = new ConditionType('TOWER_LEVEL', 25);
  static readonly HANG_LEVEL = new ConditionType('HANG_LEVEL', 26);
  static readonly ITEM = new ConditionType('ITEM', 27);
  static readonly RICH_MAN_DAY = new ConditionType('RICH_MAN_DAY', 28);
  static readonly ACTIVITY_DAY = new ConditionType('ACTIVITY_DAY', 29);
  static readonly MARTIAL_ARTS_STAR = new ConditionType('MARTIAL_ARTS_STAR', 30);
  static readonly MARTIAL_ARTS_CAMP = new ConditionType('MARTIAL_ARTS_CAMP', 31);
  static readonly MARTIAL_ARTS_CULTIVATION = new ConditionType('MARTIAL_ARTS_CULTIVATION', 32);
  static readonly DHARMA = new ConditionType('DHARMA', 33);
  static readonly MARTIAL_ARTS_STAR_AMOUNT = new ConditionType('MARTIAL_ARTS_STAR_AMOUNT', 34);
  static readonly JUE_XUE_AMOUNT = new ConditionType('JUE_XUE_AMOUNT', 35);
  static readonly CLIENT = new ConditionType('CLIENT', 36);
}

/** Types that only the client tests. */
export const ClientConditionType = { HAS_REWARD: 'HAS_REWARD', HAS_PET: 'HAS_PET' } as const;

type TableConditionName = {
  [Name in keyof typeof ConditionType]: (typeof ConditionType)[Name] extends ConditionType ? Name : never;
}[keyof typeof ConditionType];

/** All types that a condition may have. A parser for any other name would never be used. */
export type ConditionName = Exclude<TableConditionName, 'prototype'> | keyof typeof ClientConditionType;
