import { KeyTrack } from './KeyTrack';

/** A key as in files. Its curve describes the way to the next key. */
export interface KeyJson {
  time?: number;
  curve?: 'stepped' | number | number[];
  c2?: number;
  c3?: number;
  c4?: number;
}

/** Number of points between two keys that a curve connects. */
const CURVE_POINTS = 9;

/**
 * Turns one number of a list of keys into a track. `part` is its index among the key's numbers. In version 4 each has a
 * curve in seconds and values; in older files they share one, in fractions of both.
 */
export function readTrack(keys: readonly KeyJson[], values: readonly number[], part = 0): KeyTrack {
  if (keys.every((key) => key.curve === undefined))
    return new KeyTrack(
      keys.map((key) => key.time ?? 0),
      values,
    );
  const times: number[] = [];
  const points: number[] = [];
  keys.forEach((key, i) => {
    const time = key.time ?? 0;
    const value = values[i];
    times.push(time);
    points.push(value);
    const next = keys[i + 1];
    if (!next || key.curve === undefined) return;
    const nextTime = next.time ?? 0;
    const nextValue = values[i + 1];
    if (key.curve === 'stepped') {
      times.push(nextTime);
      points.push(value);
      return;
    }
    const [x1, y1, x2, y2] = controlPoints(key, part, time, value, nextTime, nextValue);
    for (let step = 1; step <= CURVE_POINTS; step++) {
      const t = step / (CURVE_POINTS + 1);
      times.push(bezier(t, time, x1, x2, nextTime));
      points.push(bezier(t, value, y1, y2, nextValue));
    }
  });
  return new KeyTrack(times, points);
}

type ControlPoints = [x1: number, y1: number, x2: number, y2: number];

function controlPoints(
  key: KeyJson,
  part: number,
  time: number,
  value: number,
  nextTime: number,
  nextValue: number,
): ControlPoints {
  const { curve } = key;
  if (Array.isArray(curve)) return curve.slice(part * 4, part * 4 + 4) as ControlPoints;
  const [width, height] = [nextTime - time, nextValue - value];
  return [
    time + (curve as number) * width,
    value + (key.c2 ?? 0) * height,
    time + (key.c3 ?? 1) * width,
    value + (key.c4 ?? 1) * height,
  ];
}

function bezier(t: number, start: number, control1: number, control2: number, end: number): number {
  const rest = 1 - t;
  return rest * rest * (rest * start + 3 * t * control1) + t * t * (3 * rest * control2 + t * end);
}
