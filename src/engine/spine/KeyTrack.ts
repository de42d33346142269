/**
 * A number over time as straight pieces: curves were flattened when the file was read, and a jump is two
 * points at one time. Times are seconds and never fall.
 */
export class KeyTrack {
  readonly times: Float32Array;
  readonly values: Float32Array;

  constructor(times: readonly number[], values: readonly number[]) {
    this.times = new Float32Array(times);
    this.values = new Float32Array(values);
  }

  /** Whether the first key has been reached; before it the setup value holds. */
  hasBegun(time: number): boolean {
    return time >= this.times[0];
  }

  /** Only for a time at which the track has begun. */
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

/** Index of the last time that has been reached, or -1. */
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
