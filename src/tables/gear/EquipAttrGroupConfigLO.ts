import { Lang, Text, table } from '../core/table';

/** The extra attributes that gear can have. */
export const EquipAttrGroupConfigLO = table('EquipAttrGroupConfigLO', { id: Text, property: Text, desc: Lang });
