import { Int, Lang, list, Text, table } from '../core/table';

/** The fortresses, which both sides of a war have alike. */
export const CorpsMatchFortressConfigLO = table('CorpsMatchFortressConfigLO', {
  id: Int,
  name: Lang,
  /** Its pictures on the own side and on the enemy's. */
  owerIcon: Text,
  enemyIcon: Text,
  /** Places for defenders. */
  enterNum: Int,
  /** Once one of these has fallen it can be attacked; without any, from the beginning. */
  prelockIds: list(Int),
  /** Of those who stand where no member does. */
  robotName: Lang,
});
