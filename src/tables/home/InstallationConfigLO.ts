import { Ints, Jump } from '../core/columns';
import { Costs, Int, Lang, Rewards, Text, table } from '../core/table';

/** Kinds of buildings of the homestead. */
export const InstallationConfigLO = table('InstallationConfigLO', {
  id: Int,
  /** "RESOURCE" yields something; the companions' bonus goes by it, too. */
  type: Text,
  /** "RESOURCE", "YI_SHI_TING", "PLANT", "ELIXIR" or anything else. */
  clientType: Text,
  /** Where its copies stand on the map. */
  position: Int,
  name: Lang,
  minIcon: Text,
  icon: Text,
  /** What the server sends by itself, and after how many seconds. */
  autoRewards: Rewards,
  autoRewardsTime: Int,
  /** "reward;seconds for one unit;seconds until the store is full". */
  content: Text,
  lockCondition: Text,
  buyCosts: Costs,
  /** How many copies of it a homestead can have. */
  limit: Int,
  intro: Lang,
  describe: Lang,
  starDesc: Lang,
  /** Companions that are recommended for it. */
  petIds: Ints,
  exeUnit: Jump,
  upgradExeUnit: Jump,
  /** Its shop, a row of `MallSettingLO`. */
  mallId: Text,
});
