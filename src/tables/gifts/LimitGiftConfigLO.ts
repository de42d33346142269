import { Lang, table } from '../core/table';
import { limitedColumns } from './limitedColumns';

/** The goods of limit gift activities. A limit of -1 lifts both. */
export const LimitGiftConfigLO = table('LimitGiftConfigLO', { ...limitedColumns, discount: Lang });
