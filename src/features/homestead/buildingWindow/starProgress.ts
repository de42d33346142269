import type { Staff } from '../buildings/Staff';

/** Towards the next stage; beyond the last one the bar is full. */
export function starProgress(staff: Staff): { value: number; next: number; share: number } {
  const stars = staff.petTotalStar();
  const next = staff.nextStageLo()?.star;
  return { value: stars, next: next ?? staff.curStageLo()?.star ?? 0, share: next ? stars / next : 1 };
}
