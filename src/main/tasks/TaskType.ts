import { Enum } from '#framework/core/Enum';

/** The kinds of tasks, by their feature. Records and models have the name. */
export class TaskType extends Enum {
  static readonly TRUNK = new TaskType('TRUNK', 0);
  static readonly BOUNDARY_TASK = new TaskType('BOUNDARY_TASK', 1);
  static readonly CORPS_TASK = new TaskType('CORPS_TASK', 2);
  static readonly FISSION = new TaskType('FISSION', 3);
  static readonly FUND = new TaskType('FUND', 4);
  static readonly CELEBRATION = new TaskType('CELEBRATION', 5);
  static readonly PARTNER_TRAIN = new TaskType('PARTNER_TRAIN', 6);
  static readonly ELEMENT_PLANE = new TaskType('ELEMENT_PLANE', 7);
  static readonly PLUNDER_CORNUCOPIA = new TaskType('PLUNDER_CORNUCOPIA', 8);
  static readonly REBORN_PALACE = new TaskType('REBORN_PALACE', 9);
  static readonly ACTIVITY_LOTTERY = new TaskType('ACTIVITY_LOTTERY', 10);
  static readonly CLASH_RANK = new TaskType('CLASH_RANK', 11);
  static readonly GROUP_ARENA = new TaskType('GROUP_ARENA', 12);
  static readonly POWER_CELEBRATION = new TaskType('POWER_CELEBRATION', 13);
  static readonly SEVEN_DAY = new TaskType('SEVEN_DAY', 14);
  static readonly TURN_OVER = new TaskType('TURN_OVER', 15);
  static readonly ABATTOIR = new TaskType('ABATTOIR', 16);
  static readonly FARM_DUEL = new TaskType('FARM_DUEL', 17);
  static readonly DAILY = new TaskType('DAILY', 18);
  static readonly WEEKLY = new TaskType('WEEKLY', 19);
  static readonly CORPS_BOUNTY = new TaskType('CORPS_BOUNTY', 20);
  static readonly LIGHT_DARKNESS = new TaskType('LIGHT_DARKNESS', 21);
  static readonly ACTIVITY_TASK = new TaskType('ACTIVITY_TASK', 22);
  static readonly ACHIEVEMENT_TASK = new TaskType('ACHIEVEMENT_TASK', 23);
  static readonly INSTALLATION = new TaskType('INSTALLATION', 24);
  static readonly RISE_STEADILY = new TaskType('RISE_STEADILY', 25);
  static readonly THOUSAND_LOTTERY = new TaskType('THOUSAND_LOTTERY', 26);
  static readonly MISSION = new TaskType('MISSION', 27);
  static readonly BLIND_BOX_TASK = new TaskType('BLIND_BOX_TASK', 28);
  static readonly ACTIVITY_DAY_TASK = new TaskType('ACTIVITY_DAY_TASK', 29);
}
