import { Int, Lang, Rewards, table } from '../core/table';

/** Kinds of reward that can be chosen automatically at the end of a run in the companion dungeon. */
export const PetDungeonItemTypeConfigLO = table('PetDungeonItemTypeConfigLO', {
  id: Int,
  name: Lang,
  /** The things of the kind. */
  itemRews: Rewards,
});
