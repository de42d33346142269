import type { SequenceMode } from './SkeletonParts';

interface SequenceKey {
  mode: SequenceMode;
  index: number;
  /** Seconds for each picture. */
  delay: number;
}

/** Which of `count` pictures a sequence shows `elapsed` seconds after its key. */
export function pictureAt({ mode, index, delay }: SequenceKey, count: number, elapsed: number): number {
  if (mode === 'hold' || count < 2) return Math.min(index, count - 1);
  // Keys are rounded in files: a picture must not appear one frame late.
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
