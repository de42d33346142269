// Offered to servers, data and hosts: nothing in the game calls it.

import { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RichManCostSettingLO } from '#tables/diceBoard/RichManCostSettingLO';

/** The price of this many further throws, after those that have been bought: one cost for each thing. */
export function calculateThrowCost(pool: string, count: number, boughtBefore: number): CostSO[] {
  const tiers = RichManCostSettingLO.getMulti(['pool'], [pool]);
  const totals = new Map<string, RewardRecord>();
  for (let bought = boughtBefore + 1; bought <= boughtBefore + count; bought++) {
    const tier = tiers.find(({ num }) => num >= bought) ?? tiers.at(-1);
    if (!tier) break;
    const { type, code, amount }: RewardRecord = JSON.parse(tier.costItem);
    const key = `${type}_${code}`;
    totals.set(key, { type, code, amount: amount + (totals.get(key)?.amount ?? 0) });
  }
  return [...totals.values()].map((total) => new CostSO(total));
}
