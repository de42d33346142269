import { Int, Lang, Text, table } from '../core/table';

/** What the companion dungeon tells, line by line. */
export const PetDungeonClientTxtConfigLO = table('PetDungeonClientTxtConfigLO', {
  id: Int,
  /** The text to which the line belongs. */
  eventId: Text,
  content: Lang,
});
