import { Attrs, Ints } from '../core/columns';
import { Costs, Float, Int, Lang, list, struct, Text, table } from '../core/table';

/** A building of a kind at a level, and the step to the next one. */
export const InstallationLevelConfigLO = table('InstallationLevelConfigLO', {
  id: Int,
  /** The kind of building. */
  installationId: Int,
  level: Int,
  levelUpCost: Costs,
  levelCondition: Text,
  /** Kinds, and the level that each must have reached before. */
  upgradeBaseIds: Ints,
  upgradeLevels: Ints,
  /** Seconds. */
  time: Int,
  /** The first is the yield of one unit of time. */
  content: list(Float),
  fixedValues: Attrs,
  /** What the building does at this level, a line for each. */
  curEffects: list(struct('InstallationEffect', { icon: Text, name: Lang, value: Text })),
  privilegedIds: Ints,
  score: Int,
  /** When set, the building looks and is called so from this level on. */
  icon: Text,
  name: Lang,
});
