import type { BattleMap } from './records';

/** The map with an immortal in a slot. One who stood elsewhere changes places with whoever was there. */
export function withImmortalIn(map: Readonly<BattleMap>, slotId: number, immortalId: number): BattleMap {
  const before = map[slotId];
  const others = Object.entries(map).flatMap(([slot, id]) => {
    const stays = id === immortalId ? before : id;
    return stays ? [[slot, stays] as const] : [];
  });
  return { ...Object.fromEntries(others), [slotId]: immortalId };
}
