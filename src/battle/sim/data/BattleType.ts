import { Enum } from '#framework/core/Enum';

/** The kinds of battles. Tables, reports and registries use their names. */
export class BattleType extends Enum {
  static readonly TEST = new BattleType('TEST', 0);
  /** The boss battle of an idle block. */
  static readonly HANG = new BattleType('HANG', 1);
  /** The endless idle battle on the main screen. */
  static readonly HANG_MONSTER = new BattleType('HANG_MONSTER', 2);
  static readonly ESCORT = new BattleType('ESCORT', 3);
  static readonly CROSS_ARENA = new BattleType('CROSS_ARENA', 4);
  static readonly DAILY_SINGLE = new BattleType('DAILY_SINGLE', 5);
  static readonly CORPS_MATCH = new BattleType('CORPS_MATCH', 6);
  static readonly CORPS_MELEE = new BattleType('CORPS_MELEE', 7);
  static readonly RUNE_DUNGEON_CROSS = new BattleType('RUNE_DUNGEON_CROSS', 8);
  static readonly GUARD = new BattleType('GUARD', 9);
  static readonly ENDLESS = new BattleType('ENDLESS', 10);
  static readonly TOWER = new BattleType('TOWER', 11);
  static readonly ABATTOIR = new BattleType('ABATTOIR', 12);
  static readonly DARK_SINGLE = new BattleType('DARK_SINGLE', 13);
  static readonly SPAR = new BattleType('SPAR', 14);
  static readonly CORPS_TRIAL = new BattleType('CORPS_TRIAL', 15);
  static readonly CORPS_BOSS = new BattleType('CORPS_BOSS', 16);
  static readonly TEAM_TOWER = new BattleType('TEAM_TOWER', 17);
  static readonly GROUP_ARENA = new BattleType('GROUP_ARENA', 18);
  static readonly SEEK_WAY = new BattleType('SEEK_WAY', 19);
  static readonly CAVERN = new BattleType('CAVERN', 20);
  static readonly HERO_TRIAL = new BattleType('HERO_TRIAL', 21);
  static readonly GROUP_FIGHTING = new BattleType('GROUP_FIGHTING', 22);
  static readonly EVIL_VALLEY = new BattleType('EVIL_VALLEY', 23);
  static readonly DHARMA = new BattleType('DHARMA', 24);
  static readonly THEME_TRIAL = new BattleType('THEME_TRIAL', 25);
  static readonly TEAM_DUNGEON = new BattleType('TEAM_DUNGEON', 26);
  static readonly PET_DUNGEON = new BattleType('PET_DUNGEON', 27);
  static readonly FAMOUS_BOSS_PVE = new BattleType('FAMOUS_BOSS_PVE', 28);
}
