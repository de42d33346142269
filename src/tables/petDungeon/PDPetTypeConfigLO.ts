import { Int, Lang, table } from '../core/table';

/** What each kind of spirit pet does in the companion dungeon. */
export const PDPetTypeConfigLO = table('PDPetTypeConfigLO', {
  id: Int,
  /** How many more rewards a run may bring home. */
  addPackSize: Int,
  desc: Lang,
});
