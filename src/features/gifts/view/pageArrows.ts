import type { NodeLike } from '#engine/scene/Component';
import { LookPicture } from '#ui/layout/look';
import { backed, box, image } from '#ui/layout/pieces';

const ARROW = { x: 0, y: 0, w: 32, h: 40 };

/** For a layout: arrows at its edges, by default level with a gift's showcase, that lead to the neighbouring page. */
export function pageArrows(wtop = 224) {
  const place = { wtop, w: 72, h: 72 };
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
