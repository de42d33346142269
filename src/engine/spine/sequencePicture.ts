import type { SequenceMode } from './SkeletonParts';

interface SequenceKey {
  mode: SequenceMode;
  index: number;
  /** Seconds per picture. */
  delay: number;
}

/** The picture of a sequence `elapsed` seconds after its key. The sequence has `count` pictures. */
export function pictureAt({ mode, index, delay }: SequenceKey, count: number, elapsed: number): number {
  if (mode === 'hold' || count < 2) return Math.min(index, count - 1);
  // Times are rounded in files, and a picture must not appear a frame late because of it.
  const steps = index + Math.floor(elapsed / delay + 0.0001);
  const last = count - 1;
  switch (mode) {
    case 'once':
      return Math.min(steps, last);
    case 'loop':
      return steps % count;
    case 'pingpong':
      return last - Math.abs((steps % (last * 2)) - last);
    case 'onceReverse':
      return Math.max(last - steps, 0);
    case 'loopReverse':
      return last - (steps % count);
    case 'pingpongReverse':
      return Math.abs((steps % (last * 2)) - last);
  }
}
