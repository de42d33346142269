interface Band {
  min: number;
  max: number;
}

/** A stretch of the aptitude bar within one stage. */
export interface ProgressSegment {
  stageIndex: number;
  fromValue: number;
  toValue: number;
}

export const boundsOf = ({ min, max }: Band) => ({ lower: Math.min(min, max), upper: Math.max(min, max) });

/** The way of the bar from one aptitude to another. A stage without width ends it; only the last is shown then. */
export function buildProgressSegments(stages: readonly Band[], from: number, to: number): ProgressSegment[] {
  if (from === to) return [];
  const bounds = stages.map(boundsOf);
  const step = Math.sign(to - from);
  const last = bounds.length - 1;
  const found = bounds.findIndex(({ lower, upper }) => lower <= from && from <= upper);
  const segments: ProgressSegment[] = [];
  for (let stageIndex = found >= 0 ? found : step > 0 ? 0 : last; ; stageIndex += step) {
    const stage = bounds[stageIndex];
    if (!stage) break;
    const { lower, upper } = stage;
    if (lower === upper) {
      if (stageIndex === last) segments.push({ stageIndex, fromValue: upper, toValue: upper });
      break;
    }
    const fromValue = step > 0 ? Math.max(from, lower) : Math.min(from, upper);
    const toValue = step > 0 ? Math.min(to, upper) : Math.max(to, lower);
    segments.push({ stageIndex, fromValue, toValue });
    if (toValue === to) break;
  }
  return segments;
}

/** Where the bar stands after a share of its time; each segment lasts as long as it is wide, the last takes the rest. */
export function progressAt(segments: readonly ProgressSegment[], share: number) {
  const whole = Math.abs((segments.at(-1)?.toValue ?? 0) - (segments[0]?.fromValue ?? 0));
  let start = 0;
  for (const [index, { stageIndex, fromValue, toValue }] of segments.entries()) {
    const isLast = index === segments.length - 1;
    const length = isLast ? 1 - start : Math.abs(toValue - fromValue) / whole;
    if (isLast || share < start + length) {
      const done = length > 0 ? Math.min(1, (share - start) / length) : 1;
      return { stageIndex, value: fromValue + (toValue - fromValue) * done };
    }
    start += length;
  }
  return undefined;
}
