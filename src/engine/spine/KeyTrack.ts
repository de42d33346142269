/**
 * A number over time, as straight lines. Curves were turned into these when the file was read. A jump has two points
 * with the same time. Times are in seconds and in rising order.
 */
export class KeyTrack {
  readonly times: Float32Array;
  readonly values: Float32Array;

  constructor(times: readonly number[], values: readonly number[]) {
    this.times = new Float32Array(times);
    this.values = new Float32Array(values);
  }

  /** Whether the time is after the first key. Before that, the value of the setup pose counts. */
  hasBegun(time: number): boolean {
    return time >= this.times[0];
  }

  /** The value at a time, which must not be before the first key. */
  valueAt(time: number): number {
    const { times, values } = this;
    const at = lastIndexAt(times, time);
    const value = values[at];
    if (at === times.length - 1) return value;
    const from = times[at];
    const share = (time - from) / (times[at + 1] - from);
    return value + (values[at + 1] - value) * share;
  }
}

/** The index of the last time up to this one, or -1. */
export function lastIndexAt(times: Float32Array, time: number): number {
  let low = 0;
  let high = times.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (times[middle] <= time) low = middle + 1;
    else high = middle;
  }
  return low - 1;
}
