import { Int, Lang, list, Text, table } from '../core/table';

/** The fortresses, which both sides of a war have alike. */
export const CorpsMatchFortressConfigLO = table('CorpsMatchFortressConfigLO', {
  id: Int,
  name: Lang,
  /** The fortress's pictures on the own side and on the enemy's. */
  owerIcon: Text,
  enemyIcon: Text,
  /** How many members can defend it. */
  enterNum: Int,
  /** The fortress can be attacked once one of these has fallen; without any, from the beginning. */
  prelockIds: list(Int),
  /** The name of the guards who stand where no member does. */
  robotName: Lang,
});
