import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** The wing's levels, counted through all stages. */
export const WingLvUpConfigLO = table('WingLvUpConfigLO', { id: Int, tolExp: Int, attributesByLevel: Attrs });
