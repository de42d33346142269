import type { NumberKeyJson } from '#engine/spine/SkeletonJson';

/** Keys for values taken at even times, without those that lie on the line between their neighbours. */
export function simplifyKeys(values: readonly number[], frameRate: number, tolerance: number): NumberKeyJson[] {
  const kept = new Set([0, values.length - 1]);
  const split = (from: number, to: number) => {
    let worst = { at: 0, miss: tolerance };
    const [start, end] = [values[from], values[to]];
    for (let i = from + 1; i < to; i++) {
      const miss = Math.abs(values[i] - start - ((end - start) * (i - from)) / (to - from));
      if (miss > worst.miss) worst = { at: i, miss };
    }
    if (worst.at === 0) return;
    kept.add(worst.at);
    split(from, worst.at);
    split(worst.at, to);
  };
  split(0, values.length - 1);
  // Values are written no finer than the tolerance, as the main scene's figures are fetched before it opens.
  const steps = tolerance < 0.1 ? 100 : 10;
  return [...kept]
    .sort((a, b) => a - b)
    .map((at) => ({
      time: Math.round((at / frameRate) * 1000) / 1000,
      value: Math.round(values[at] * steps) / steps,
    }));
}
