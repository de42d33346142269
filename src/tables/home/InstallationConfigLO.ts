import { Jump } from '../core/columns';
import { Costs, Int, Lang, Text, table } from '../core/table';

/** Buildings of the homestead. */
export const InstallationConfigLO = table('InstallationConfigLO', {
  id: Int,
  name: Lang,
  minIcon: Text,
  lockCondition: Text,
  buyCosts: Costs,
  exeUnit: Jump,
  upgradExeUnit: Jump,
});
