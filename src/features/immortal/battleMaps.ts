import type { BattleMap } from './records';

/** The map with the immortal in this slot. If they held another slot, that goes to the immortal who was here. */
export function withImmortalIn(map: Readonly<BattleMap>, slotId: number, immortalId: number): BattleMap {
  const before = map[slotId];
  const others = Object.entries(map).flatMap(([slot, id]) => {
    const stays = id === immortalId ? before : id;
    return stays ? [[slot, stays] as const] : [];
  });
  return { ...Object.fromEntries(others), [slotId]: immortalId };
}
