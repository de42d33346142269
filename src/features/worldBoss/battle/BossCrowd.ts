import { BattleConst } from '#battle/sim/data/BattleConst';
import type { RoundActor } from '#battle/view/round/RoundActor';
import type { Point } from '#engine/scene/Node';

/** The rows from the front: the first comers stand where they are seen best. */
const ROWS = [
  { y: -60, x: 0 },
  { y: -10, x: -40 },
  { y: 50, x: 10 },
  { y: 110, x: -30 },
];
const COLUMN = 72;

/** In the simulation all attackers stand on one spot. Here each has a place of his own in the crowd. */
export class BossCrowd {
  private readonly seats = new Map<string, number>();

  placeOf({ unitId, isAttacker }: RoundActor, x: number, y: number): Point {
    if (!isAttacker) return { x, y };
    const seat = this.seatOf(unitId);
    const row = ROWS[seat % ROWS.length] ?? { x: 0, y: 0 };
    return { x: x + row.x - COLUMN * Math.floor(seat / ROWS.length), y: BattleConst.Y + row.y };
  }

  leave(unitId: string): void {
    this.seats.delete(unitId);
  }

  clear(): void {
    this.seats.clear();
  }

  /** The attacker's place in the crowd: the one they have, or the first that is free. */
  private seatOf(unitId: string): number {
    const known = this.seats.get(unitId);
    if (known !== undefined) return known;
    const taken = new Set(this.seats.values());
    let seat = 0;
    while (taken.has(seat)) seat++;
    this.seats.set(unitId, seat);
    return seat;
  }
}
