import { Attrs } from '../core/columns';
import { Int, table } from '../core/table';

/** The level that all companions share. */
export const PetCommonAttrConfigLO = table('PetCommonAttrConfigLO', { id: Int, exp: Int, fixedValues: Attrs });
