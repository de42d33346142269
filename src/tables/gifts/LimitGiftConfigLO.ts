import { Int, Lang, Text, table } from '../core/table';
import { limitedColumns } from './limitedColumns';

/** The goods of limit gift activities. A limit of -1 lifts both. */
export const LimitGiftConfigLO = table('LimitGiftConfigLO', {
  ...limitedColumns,
  discount: Lang,
  /** Marks a bestseller. */
  specImg: Text,
  /** For a dish: its picture in the menu and on the stove, and the quality of its plate. */
  giftIcon: Text,
  costShowIcon: Text,
  quality: Int,
});
