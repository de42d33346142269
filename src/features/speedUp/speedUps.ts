import { MINUTE_MS } from '#framework/core/durations';
import { ItemUseType } from '#model/bag/ItemType';
import { CostSO } from '#model/reward/CostSO';
import { RewardType } from '#model/reward/RewardType';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';

/** An item that shortens a wait. */
export interface SpeedUp {
  /** One item, as a cost. */
  cost: CostSO;
  minutes: number;
}

/** All of them, in the order of the item table. */
export function timeQueueSpeedInfos(): SpeedUp[] {
  return ItemConfigLO.getMulti(['useType'], [ItemUseType.TIME_QUEUE_SPEED_UP.name])
    .map(({ id, useContent }) => ({
      cost: new CostSO({ type: RewardType.ITEM.name, code: id, amount: 1 }),
      minutes: Number(useContent),
    }))
    .filter(({ minutes }) => minutes > 0);
}

/** How many items end a wait, and after how long it will be one less. */
export function coverWait(leftMs: number, minutes: number): { count: number; recountMs: number } {
  const itemMs = minutes * MINUTE_MS;
  return {
    count: Math.max(0, Math.ceil(Math.ceil(leftMs / MINUTE_MS) / minutes)),
    recountMs: leftMs % itemMs || itemMs,
  };
}
