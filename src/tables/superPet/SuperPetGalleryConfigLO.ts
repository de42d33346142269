import { Attrs } from '../core/columns';
import { Int, Lang, table } from '../core/table';

/** Levels of the handbook. `exp` and `fixedValues` are totals, not steps. */
export const SuperPetGalleryConfigLO = table('SuperPetGalleryConfigLO', {
  id: Int,
  name: Lang,
  exp: Int,
  fixedValues: Attrs,
});
