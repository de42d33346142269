import { DateUtil } from '#framework/time/DateUtil';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';

/**
 * How far `x` has come along rising points, from 0 to 1. Every stretch between two of them counts alike, however long
 * it is; the first begins at 0.
 */
export function stretchShare(points: readonly number[], x: number): number {
  if (points.length === 0) return 0;
  const all = [0, ...points];
  const next = all.findIndex((point) => point >= x);
  if (next === 0) return 0;
  const [from, to] = [all[next - 1], all[next]];
  if (from === undefined || to === undefined) return 1;
  return (next - 1 + (x - from) / (to - from)) / points.length;
}

/** What a hit earns this many minutes after the start, as a factor. */
export function rateAt(minutes: number): number {
  const boundaries = Value.BOSS_ATTACK_PHASE_TIME ?? [];
  const phase = boundaries.findIndex((boundary) => boundary >= minutes);
  return Value.BOSS_ATTACK_PHASE_RATE?.[phase < 0 ? boundaries.length : phase] ?? 0;
}

/** The share of its life that the boss has left: nobody is strong enough to end the event before its time. */
export function bossHpAt(time: number, { start, end }: { start: number; end: number }): number {
  const points = [...(Value.BOSS_ATTACK_PHASE_TIME ?? []), (end - start) / DateUtil.ONE_MINUE];
  return 1 - stretchShare(points, (time - start) / DateUtil.ONE_MINUE);
}
