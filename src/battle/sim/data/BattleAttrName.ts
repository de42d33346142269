import { Enum } from '#framework/core/Enum';

/**
 * The core attributes of a fighter. Tables give their changes as a share of the present value, and those of all other
 * attributes as amounts.
 */
export class BattleAttrName extends Enum {
  static readonly HP = new BattleAttrName('HP', 0);
  static readonly HP_MAX = new BattleAttrName('HP_MAX', 1);
  static readonly MP = new BattleAttrName('MP', 2);
  static readonly MP_MAX = new BattleAttrName('MP_MAX', 3);
  static readonly ANGER = new BattleAttrName('ANGER', 4);
  static readonly ANGER_MAX = new BattleAttrName('ANGER_MAX', 5);
  static readonly ATTACK = new BattleAttrName('ATTACK', 6);
  static readonly DEFEND = new BattleAttrName('DEFEND', 7);
  static readonly SHIELD = new BattleAttrName('SHIELD', 8);
  static readonly SPEED = new BattleAttrName('SPEED', 9);
  static readonly MP_RESTORE = new BattleAttrName('MP_RESTORE', 10);

  /** True if tables write changes of this attribute as a share of its present value. Those of MP are amounts. */
  static isShare(name: string): boolean {
    return name !== 'MP' && BattleAttrName.getTypeFromName(name) !== undefined;
  }
}
