import { table } from '../core/table';
import { limitedColumns } from './limitedColumns';

/** The packages that activities sell in the recharge window. */
export const LimitPackageConfigLO = table('LimitPackageConfigLO', limitedColumns);
