import type { LimitedGift } from '#features/gifts/limit/LimitedParser';
import type { Id } from '#framework/requests/Commands';
import type { CostSO } from '#model/reward/CostSO';
import type { TableRow } from '#tables/core/TableRow';
import { LimitStoreBaseConfigLO } from '#tables/gala/LimitStoreBaseConfigLO';
import { LimitStoreBuyConfigLO } from '#tables/gala/LimitStoreBuyConfigLO';
import type { Spent } from './records';

export type Store = TableRow<typeof LimitStoreBaseConfigLO>;

/** What a store sells, as a gift under limits. Nothing costs money. */
export function getLimitStoreBuyLo(id: Id): LimitedGift | undefined {
  const row = LimitStoreBuyConfigLO.get(id);
  return row && { ...row, activityId: LimitStoreBaseConfigLO.get(row.baseId)?.activityId ?? 0, chargeId: 0 };
}

export function getStoreBuyLos({ id }: Store): LimitedGift[] {
  return LimitStoreBuyConfigLO.getMulti(['baseId'], [id]).flatMap((row) => getLimitStoreBuyLo(row.id) ?? []);
}

export function spentOf(spent: Spent | undefined, cost: Pick<CostSO, 'type' | 'code'> | undefined): number {
  return (cost && spent?.[cost.type]?.[cost.code]) ?? 0;
}

export function withSpent(spent: Spent | undefined, { type, code }: CostSO, amount: number): Spent {
  return { ...spent, [type]: { ...spent?.[type], [code]: spentOf(spent, { type, code }) + amount } };
}

export function isStoreOpen(spent: Spent | undefined, { cost }: Store): boolean {
  return !cost || spentOf(spent, cost) >= cost.amount;
}
