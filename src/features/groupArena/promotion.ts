interface PromotionRow {
  promotionRules?: readonly number[];
  floorLimit: number;
}

/** Where a place of a group leads when the season ends. Without a place, nowhere. */
export function promotionOf(rank: number, size: number, row: PromotionRow | undefined): 'up' | 'down' | undefined {
  if (!row || rank <= 0) return undefined;
  const [promoted = 0, demoted = 0] = row.promotionRules ?? [];
  if (rank <= Math.floor(promoted * size) && size >= row.floorLimit) return 'up';
  return rank > size - Math.floor(demoted * size) ? 'down' : undefined;
}
