import type { Node } from '#engine/scene/Node';
import { box, image } from '#ui/layout/pieces';

/** For a window's layout: arrows at its edges, level with a showcase, that lead to the neighbouring pack. */
export function pageArrows() {
  const place = { wtop: 216, w: 72, h: 96 };
  return {
    leftBtn: box({ ...place, wleft: -24 }, { leftImg: image('arrow', { x: 0, y: 0, angle: 180 }) }),
    rightBtn: box({ ...place, wright: -24 }, { rightImg: image('arrow', { x: 0, y: 0 }) }),
  };
}

export function showArrows(
  { leftBtn, rightBtn }: { leftBtn: Node; rightBtn: Node },
  index: number,
  count: number,
): void {
  leftBtn.visible = index > 0;
  rightBtn.visible = index < count - 1;
}
