import type { NodeLike } from '#engine/scene/Component';
import { LookPicture } from '#ui/layout/look';
import { backed, box, image } from '#ui/layout/pieces';

const ARROW = { x: 0, y: 0, w: 32, h: 40 };

/** For a window's layout: arrows at its edges, level with a showcase, that lead to the neighbouring pack. */
export function pageArrows() {
  const place = { wtop: 224, w: 72, h: 72 };
  return {
    leftBtn: backed(
      box({ ...place, wleft: -32 }, { leftImg: image('arrow', { ...ARROW, angle: 180 }) }),
      LookPicture.button,
    ),
    rightBtn: backed(box({ ...place, wright: -32 }, { rightImg: image('arrow', ARROW) }), LookPicture.button),
  };
}

export function showArrows(
  { leftBtn, rightBtn }: { leftBtn: NodeLike; rightBtn: NodeLike },
  index: number,
  count: number,
): void {
  leftBtn.visible = index > 0;
  rightBtn.visible = index < count - 1;
}
