import { Enum } from '#framework/core/Enum';

/** What a guild's log tells of. */
export class CorpsLogType extends Enum {
  static readonly JOIN_CORPS = new CorpsLogType('JOIN_CORPS', 0);
  static readonly EXIT_CORPS = new CorpsLogType('EXIT_CORPS', 1);
  static readonly FIRE_MEMBER = new CorpsLogType('FIRE_MEMBER', 2);
  static readonly MODIFY_POST = new CorpsLogType('MODIFY_POST', 3);
  static readonly UP_JOB = new CorpsLogType('UP_JOB', 4);
  static readonly DOWN_JOB = new CorpsLogType('DOWN_JOB', 5);
  static readonly DEMISE_JOB = new CorpsLogType('DEMISE_JOB', 6);
  static readonly CORPS_UPGRADE = new CorpsLogType('CORPS_UPGRADE', 7);
  static readonly VOTE_PREPARE = new CorpsLogType('VOTE_PREPARE', 8);
  static readonly VOTE_START = new CorpsLogType('VOTE_START', 9);
  static readonly VOTE_END = new CorpsLogType('VOTE_END', 10);
  static readonly OPEN_TREASURE = new CorpsLogType('OPEN_TREASURE', 11);
  static readonly BEAT_BOSS = new CorpsLogType('BEAT_BOSS', 12);
  static readonly DONATE = new CorpsLogType('DONATE', 13);
  static readonly MODIFY_SLOGAN = new CorpsLogType('MODIFY_SLOGAN', 14);
  static readonly IMPEACH_CHIEF = new CorpsLogType('IMPEACH_CHIEF', 15);
  static readonly AUTO_DEMISE_JOB = new CorpsLogType('AUTO_DEMISE_JOB', 16);
  static readonly GM_DEMISE_JOB = new CorpsLogType('GM_DEMISE_JOB', 17);
  static readonly GM_MODIFY_POST = new CorpsLogType('GM_MODIFY_POST', 18);
}
