import { Bool, Lang, Text, table, UInt8 } from '../core/table';

/** Attributes by name. */
export const PlayValuesLO = table('PlayValuesLO', {
  id: Text,
  proName: Lang,
  proImg: Text,
  /** 1 for a rate, shown in percent. */
  isRate: UInt8,
  formulaId: Text,
  noShow: Bool,
  type: Text,
  moduleId: Text,
});
