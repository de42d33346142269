import { Int, Lang, Rewards, Text, table } from '../core/table';

/** What a run of the companion dungeon can meet. The spelling of some columns is shared. */
export const PetDungeonEventConfigLO = table('PetDungeonEventConfigLO', {
  id: Int,
  /** Name of a `PetDungeonEventType`. */
  eventType: Text,
  /** Its text, an `eventId` of `PetDungeonClientTxtConfigLO`; after a comma the kind of its picture on the map. */
  params: Text,
  /** The share of the life that a healing gives, as a fraction. */
  content: Text,
  exp: Int,
  rewards: Rewards,
  /** Its picture on the map, or a row of `RoleSkinLO`; without one it is met in passing. */
  resourecs: Text,
  /** How good a fortune it is. */
  qaulity: Int,
  fortuneDesc: Lang,
  /** The animation that announces it. */
  fortuneSpine: Text,
});
