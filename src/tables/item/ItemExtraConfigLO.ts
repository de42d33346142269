import { Int, Text, table } from '../core/table';

/** Further looks of items. */
export const ItemExtraConfigLO = table('ItemExtraConfigLO', {
  id: Int,
  typeIcon: Text,
});
