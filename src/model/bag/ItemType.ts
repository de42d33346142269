import { Enum } from '#framework/core/Enum';

/** Kinds of items, as the table names them. */
export class ItemType extends Enum {
  /** A fragment that can be composed into something. */
  static readonly CHIP = new ItemType('CHIP', 0);
  static readonly MNEMONIC = new ItemType('MNEMONIC', 1);
}

/** What using an item does. */
export class ItemUseType extends Enum {
  static readonly BOX = new ItemUseType('BOX', 0);
  static readonly CHOOSE_BOX = new ItemUseType('CHOOSE_BOX', 1);
  static readonly HANG = new ItemUseType('HANG', 2);
  static readonly HANG_EXP = new ItemUseType('HANG_EXP', 3);
  static readonly HANG_ITEM = new ItemUseType('HANG_ITEM', 4);
  static readonly HANG_COIN = new ItemUseType('HANG_COIN', 5);
  static readonly IMMORTAL_GIFT = new ItemUseType('IMMORTAL_GIFT', 6);
  static readonly MARTIAL_ARTS_EQUIP_EXP = new ItemUseType('MARTIAL_ARTS_EQUIP_EXP', 7);
  static readonly MARTIAL_ARTS_EQUIP_STAGE_RATE = new ItemUseType('MARTIAL_ARTS_EQUIP_STAGE_RATE', 8);
  static readonly MARTIAL_ARTS_UPGRADE_STAR_MATERIALS = new ItemUseType('MARTIAL_ARTS_UPGRADE_STAR_MATERIALS', 9);
  static readonly TIME_QUEUE_SPEED_UP = new ItemUseType('TIME_QUEUE_SPEED_UP', 10);
}
