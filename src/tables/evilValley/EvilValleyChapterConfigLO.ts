import { Ints } from '../core/columns';
import { Int, Lang, list, Text, table } from '../core/table';

/** The chapters, which players know as difficulties. */
export const EvilValleyChapterConfigLO = table('EvilValleyChapterConfigLO', {
  id: Int,
  /** The name, and a short one for tabs. */
  names: list(Lang),
  /** The block of the main line that has to be passed before. */
  mainlineCondition: Text,
  /** The stars of the chapter before that open it; 0 for none. */
  starNum: Int,
  entranceBackground: Text,
  background: Text,
  /** Where each block of a page stands, x and y from the middle. */
  positions: list(Ints),
});
