import { Enum } from '#framework/core/Enum';

/** Outcome of a battle; reports and the server know it by its name. */
export class BattleResult extends Enum {
  /** The attackers win. */
  static readonly ATTACK = new BattleResult('ATTACK', 0);
  /** The defenders win. */
  static readonly DEFEND = new BattleResult('DEFEND', 1);
  static readonly TIME_OUT = new BattleResult('TIME_OUT', 2);
}
