import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** Levels of the furnace; the id is the level, `exp` leads to the next. */
export const MartialArtsEquipSmeltConfigLO = table('MartialArtsEquipSmeltConfigLO', {
  id: Int,
  exp: Int,
  fixedValues: Attrs,
});
