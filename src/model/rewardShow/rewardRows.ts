// Offered to servers, data and hosts: nothing in the game calls it.

/** Rewards of a battle stand in rows of five. */
export const CELLS_PER_ROW = 5;
export const CELL_SIZE = 110;
const GAP = 16.325;

/** Width of a row with this many cells. More than five don't make it wider. */
export function rowWidth(count: number): number {
  return Math.max(0, Math.min(count, CELLS_PER_ROW) * (CELL_SIZE + GAP) - GAP);
}

export function rowsHeight(count: number): number {
  return Math.max(0, Math.ceil(count / CELLS_PER_ROW) * (CELL_SIZE + GAP) - GAP);
}

export const CELL_GAP = GAP;

/** The part of a battle's result that tells of rewards. */
export interface RewardedResult<Reward> {
  getRewardList(): readonly Reward[] | null | undefined;
}
