import type { Staff } from '../buildings/Staff';

/** Towards the next stage; beyond the last one the bar is full. */
export function starProgress({ stars, stage, nextStage }: Staff): { value: number; next: number; share: number } {
  return { value: stars, next: nextStage?.star ?? stage?.star ?? 0, share: nextStage ? stars / nextStage.star : 1 };
}
