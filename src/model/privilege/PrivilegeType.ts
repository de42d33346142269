import { Enum } from '#framework/core/Enum';

/** What a privilege does; the feature that reads it decides how much. Looked up by name. */
export class PrivilegeType extends Enum {
  static readonly PET_REFRESH = new PrivilegeType('PET_REFRESH', 1);
  static readonly SKIP_ADVERTISEMENT = new PrivilegeType('SKIP_ADVERTISEMENT', 2);
  static readonly WEAPON_ATTR_UP_PRE = new PrivilegeType('WEAPON_ATTR_UP_PRE', 18);
  static readonly PET_ATTR_UP_PRE = new PrivilegeType('PET_ATTR_UP_PRE', 19);
  static readonly REFRESH_PLUNDER_5_RES = new PrivilegeType('REFRESH_PLUNDER_5_RES', 20);
  static readonly WING_ADDITION_EXP = new PrivilegeType('WING_ADDITION_EXP', 21);
  static readonly TREASURE_AUTO_FAST = new PrivilegeType('TREASURE_AUTO_FAST', 22);
  static readonly DECOMPOSE_ADDITION_GOLD = new PrivilegeType('DECOMPOSE_ADDITION_GOLD', 23);
  static readonly MONTHLY_CARD_DAILY_PEACH = new PrivilegeType('MONTHLY_CARD_DAILY_PEACH', 24);
  static readonly ALL_LIFE_CARD_DAILY_PEACH = new PrivilegeType('ALL_LIFE_CARD_DAILY_PEACH', 25);
  static readonly ALL_LIFE_CARD_DIAMOND = new PrivilegeType('ALL_LIFE_CARD_DIAMOND', 26);
  static readonly DAILY_SINGLE_BUY_TIMES = new PrivilegeType('DAILY_SINGLE_BUY_TIMES', 27);
  static readonly DAILY_SINGLE_FREE = new PrivilegeType('DAILY_SINGLE_FREE', 28);
  static readonly VOYAGE_FIRST = new PrivilegeType('VOYAGE_FIRST', 29);
  static readonly VOYAGE_THIRD = new PrivilegeType('VOYAGE_THIRD', 30);
  static readonly RUNE_COMPOSE_BACK = new PrivilegeType('RUNE_COMPOSE_BACK', 31);
  static readonly BUY_SWEEP_TIMES = new PrivilegeType('BUY_SWEEP_TIMES', 32);
  static readonly HANG_FREE_SWEEP = new PrivilegeType('HANG_FREE_SWEEP', 33);
  static readonly TREASURE_BOX_SCORE = new PrivilegeType('TREASURE_BOX_SCORE', 34);
  static readonly HANG_TIME_ADD = new PrivilegeType('HANG_TIME_ADD', 35);
  static readonly EGG_HATCH_TIME = new PrivilegeType('EGG_HATCH_TIME', 36);
  static readonly HATCH_TIMES_MUST_ORANGE = new PrivilegeType('HATCH_TIMES_MUST_ORANGE', 37);
  static readonly HANG_EXP = new PrivilegeType('HANG_EXP', 38);
  static readonly HANG_COPPER = new PrivilegeType('HANG_COPPER', 39);
  static readonly ARENA_QUICK = new PrivilegeType('ARENA_QUICK', 40);
  static readonly TREASURE_BOX_COIN = new PrivilegeType('TREASURE_BOX_COIN', 41);
  static readonly VITALITY_DAILY_TIMES = new PrivilegeType('VITALITY_DAILY_TIMES', 42);
  static readonly VITALITY_LIMIT = new PrivilegeType('VITALITY_LIMIT', 43);
  static readonly EQUIP_DROP_RATE = new PrivilegeType('EQUIP_DROP_RATE', 44);
  static readonly DAILY_SINGLE_SWEEP_DROP = new PrivilegeType('DAILY_SINGLE_SWEEP_DROP', 45);
  static readonly DARK_SINGLE_MULTI = new PrivilegeType('DARK_SINGLE_MULTI', 46);
  static readonly BOX_ADDITION = new PrivilegeType('BOX_ADDITION', 47);
  static readonly LOTTERY = new PrivilegeType('LOTTERY', 48);
  static readonly PLANT = new PrivilegeType('PLANT', 49);
  static readonly TOWER_FREE_SWEEP = new PrivilegeType('TOWER_FREE_SWEEP', 50);
  static readonly DAILY_SINGLE_FREE_SWEEP = new PrivilegeType('DAILY_SINGLE_FREE_SWEEP', 51);
  static readonly XIA_KE_XIN_YUAN = new PrivilegeType('XIA_KE_XIN_YUAN', 52);
}
