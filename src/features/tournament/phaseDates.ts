import { MINUTE_MS } from '#framework/core/durations';
import type { Phase } from '#framework/time/PhaseClock';

interface PhaseRow<Name extends string> {
  /** The name of the phase. */
  id: Name;
  /** Counts from the phase before it, for the first from the contest's start. */
  relativeMinute: number;
}

/** When each phase of a contest begins, in the order of its table. Without a start there are no dates. */
export function phaseDates<Name extends string>(rows: readonly PhaseRow<Name>[], start: number): Phase<Name>[] {
  if (start <= 0) return [];
  let from = start;
  return rows.map(({ id: name, relativeMinute }) => {
    from += relativeMinute * MINUTE_MS;
    return { name, from };
  });
}
