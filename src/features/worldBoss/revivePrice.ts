import type { TableRow } from '#tables/core/TableRow';
import type { FamousBossReviveConfigLO } from '#tables/famousBoss/FamousBossReviveConfigLO';

type ReviveRow = Pick<TableRow<typeof FamousBossReviveConfigLO>, 'onceTime' | 'costItems'>;

/** What it costs to skip the rest of a wait. It falls all the time, not by whole stretches: only the sum is rounded. */
export function revivePriceOf({ onceTime, costItems }: ReviveRow, leftMs: number) {
  const cost = costItems?.item1st;
  if (!cost || leftMs <= 0) return undefined;
  const amount = onceTime > 0 ? Math.ceil((leftMs * cost.amount) / (1000 * onceTime)) : cost.amount;
  return { type: cost.type, code: cost.code, amount };
}
