import { Int, table } from '../core/table';

/** The one offer of a zero-price activity. */
export const ZeroBuyConfigLO = table('ZeroBuyConfigLO', { id: Int, activityId: Int, chargeGoodsId: Int });
