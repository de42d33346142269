import { clamp } from '#framework/core/numbers';
import type { SeededRandom } from './SeededRandom';

export interface PityStats {
  totalAttacks: number;
  hitCount: number;
  expectedHit: number;
}

/** Adjusts each chance towards its expected rate, which prevents long series of hits or misses. */
export class PitySystem {
  private readonly stats = new Map<string, PityStats>();

  /** Always draws exactly one number, even for chances of 0 and 1. */
  hit(key: string, chance: number, random: SeededRandom): boolean {
    const stats = this.statsOf(key);
    stats.totalAttacks++;
    stats.expectedHit += chance;
    let adjusted = this.getAdjustedChance(stats.expectedHit - stats.hitCount, chance);
    if (chance >= 1) adjusted = 1;
    else if (chance <= 0) adjusted = 0;
    const isHit = random.next() < adjusted;
    if (isHit) stats.hitCount++;
    return isHit;
  }

  /** `deficit`: how many hits are missing for this key. Negative if it had too many. */
  getAdjustedChance(deficit: number, chance: number): number {
    let adjusted = chance;
    if (deficit > 0) adjusted = chance + (1 - chance) * Math.min(1, Math.sqrt(deficit) / Math.sqrt(2));
    else if (deficit < 0) adjusted = chance - chance * Math.min(1, Math.sqrt(-deficit) / Math.sqrt(2));
    return clamp(adjusted, 0, 1);
  }

  getStats(key: string): PityStats | undefined {
    return this.stats.get(key);
  }

  reset(key: string): void {
    this.stats.delete(key);
  }

  /** Removes all keys that begin with the id of a unit that is gone for good. */
  forget(unitId: string): void {
    for (const key of this.stats.keys()) {
      // "D:1" must not match "D:12".
      if (key.startsWith(unitId) && !/\d/.test(key.charAt(unitId.length))) this.stats.delete(key);
    }
  }

  resetAll(): void {
    this.stats.clear();
  }

  private statsOf(key: string): PityStats {
    let stats = this.stats.get(key);
    if (!stats) {
      stats = { totalAttacks: 0, hitCount: 0, expectedHit: 0 };
      this.stats.set(key, stats);
    }
    return stats;
  }
}
