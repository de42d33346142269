import { Enum } from '#framework/core/Enum';

/** The result of a battle. Reports and the server use its name. */
export class BattleResult extends Enum {
  /** The attackers win. */
  static readonly ATTACK = new BattleResult('ATTACK', 0);
  /** The defenders win. */
  static readonly DEFEND = new BattleResult('DEFEND', 1);
  static readonly TIME_OUT = new BattleResult('TIME_OUT', 2);
}
