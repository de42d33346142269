import { Ints } from '../core/columns';
import { Int, Text, table } from '../core/table';

/** Common gift activities that are shown together under one UI id. */
export const NestGiftListConfigLO = table('NestGiftListConfigLO', { id: Int, uiid: Text, activityIds: Ints });
