import type { Node } from '#engine/scene/Node';
import type { NXImage } from '#ui/widgets/NXImage';
import { PooledIcon } from './PooledIcon';

/** The mark in a cell's corner that shows that the thing is a fragment. */
export function fragmentMark(cell: Node): NXImage | undefined {
  if (!cell.isValid) return undefined;
  const mark = PooledIcon.Get('img_ck_spicon').scaleXY(0.4, 0.4).pos(38, 38);
  cell.addChildLast(mark);
  return mark;
}
