import { Enum } from '#framework/core/Enum';

/** The kinds of things that can be given and taken, by the names that the server's records carry. */
export class RewardType extends Enum {
  static readonly CURRENCY = new RewardType('CURRENCY', 0);
  static readonly EXP = new RewardType('EXP', 1);
  static readonly ITEM = new RewardType('ITEM', 2);
  static readonly INTEGRAL = new RewardType('INTEGRAL', 3);
  static readonly VITALITY = new RewardType('VITALITY', 4);
  static readonly EQUIP = new RewardType('EQUIP', 5);
  static readonly VIP_EXP = new RewardType('VIP_EXP', 6);
  static readonly TREASURE_BOX = new RewardType('TREASURE_BOX', 7);
  static readonly CORPS_RESOURCE = new RewardType('CORPS_RESOURCE', 8);
  static readonly PET = new RewardType('PET', 9);
  static readonly ICON = new RewardType('ICON', 10);
  static readonly ICON_OUTLINE = new RewardType('ICON_OUTLINE', 11);
  static readonly CHAT_BUBBLE = new RewardType('CHAT_BUBBLE', 12);
  static readonly TITLE = new RewardType('TITLE', 13);
  static readonly MARTIAL_ARTS = new RewardType('MARTIAL_ARTS', 14);
  static readonly ZHAO_SHI = new RewardType('ZHAO_SHI', 15);
  static readonly EQUIPMENT = new RewardType('EQUIPMENT', 16);
  static readonly TIME_QUEUE = new RewardType('TIME_QUEUE', 17);
  static readonly DARTS = new RewardType('DARTS', 18);
  static readonly DARTS_FRAGMENT = new RewardType('DARTS_FRAGMENT', 19);
  static readonly GEMSTONE = new RewardType('GEMSTONE', 20);
  static readonly MARTIAL_ARTS_EQUIP = new RewardType('MARTIAL_ARTS_EQUIP', 21);
  static readonly PLANT_FRUIT = new RewardType('PLANT_FRUIT', 22);
  static readonly CULTIVATION_MATERIAL = new RewardType('CULTIVATION_MATERIAL', 23);
  static readonly SUPER_PET = new RewardType('SUPER_PET', 24);
  static readonly SUPER_PET_SKILL = new RewardType('SUPER_PET_SKILL', 25);
}
