import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** Levels of smelting; the id is the level. */
export const MartialArtsEquipSmeltConfigLO = table('MartialArtsEquipSmeltConfigLO', { id: Int, fixedValues: Attrs });
