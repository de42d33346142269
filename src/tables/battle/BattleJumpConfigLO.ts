import { Jump } from '../core/columns';
import { Lang, Text, table } from '../core/table';

/** Ways to get stronger, which a defeat points to. */
export const BattleJumpConfigLO = table('BattleJumpConfigLO', {
  id: Text,
  name: Lang,
  desc: Lang,
  icon: Text,
  openFun: Jump,
});
