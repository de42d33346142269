import { Int, Lang, Text, table } from '../core/table';

/** The levels of the companion dungeon, from the first to the last. */
export const PetDungeonLvConfigLO = table('PetDungeonLvConfigLO', {
  id: Int,
  name: Lang,
  /** The boss. */
  monsterId: Int,
  /** The text that opens a run: an `eventId` of `PetDungeonClientTxtConfigLO`. */
  params: Text,
  mapId: Text,
  effectURL: Text,
});
