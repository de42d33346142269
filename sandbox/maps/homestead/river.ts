import type { Point } from '../../art/paths';

/** From the waterfall in the north-west to the lake in the south-east. */
export const RIVER: readonly Point[] = [
  [-640, 905],
  [-655, 760],
  [-560, 610],
  [-585, 400],
  [-440, 215],
  [-150, 135],
  [130, 60],
  [400, -40],
  [560, -250],
  [520, -520],
  [610, -760],
  [560, -1010],
  [600, -1300],
];
