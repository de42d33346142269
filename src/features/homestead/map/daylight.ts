interface Light {
  /** Lies over the whole valley. */
  color: string;
  alpha: number;
}

type Stop = readonly [hour: number, red: number, green: number, blue: number, alpha: number];

const NIGHT = [18, 24, 66, 0.5] as const;
const STOPS: readonly Stop[] = [
  [0, ...NIGHT],
  [5, ...NIGHT],
  [6.5, 214, 120, 96, 0.3],
  [8, 255, 214, 160, 0],
  [16.5, 255, 190, 110, 0],
  [18.5, 226, 104, 52, 0.4],
  [20, 44, 38, 96, 0.46],
  [21, ...NIGHT],
  [24, ...NIGHT],
];

/** The light in the valley at an hour of the day, which may have a fraction. */
export function daylight(hour: number): Light {
  const next = STOPS.findIndex(([from]) => hour < from);
  const [before, after] = [STOPS[next - 1] ?? STOPS[0], STOPS[next] ?? STOPS[0]] as [Stop, Stop];
  const share = (hour - before[0]) / (after[0] - before[0] || 1);
  const [red, green, blue, alpha] = [1, 2, 3, 4].map(
    (i) => (before[i] ?? 0) + ((after[i] ?? 0) - (before[i] ?? 0)) * share,
  );
  const hex = [red, green, blue].map((value = 0) => Math.round(value).toString(16).padStart(2, '0'));
  return { color: `#${hex.join('')}`, alpha: alpha ?? 0 };
}
