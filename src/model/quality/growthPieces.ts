import { Look, LookPicture } from '#ui/layout/look';
import type { NodesOf, Pieces } from '#ui/layout/Piece';
import { box, column, image, label, stack } from '#ui/layout/pieces';

const BADGE = { x: 0, y: 0, w: 176, h: 56 };
const BADGE_TEXT = { x: 0, y: 0, size: 36, color: Look.paper };
/** Distance from the middle to each of the two badges. */
export const STEP_SIDE = 128;

/** Two badges on brush strokes: the present step of a card and the next one. */
export const stepBadges = (y = 0) => ({
  curBox: box(
    { ...BADGE, x: -STEP_SIDE, y },
    { curLvImg: image('img_biaoti_02', { ...BADGE, stretch: true }), curLvTF: label('', BADGE_TEXT) },
  ),
  nextBox: box(
    { ...BADGE, x: STEP_SIDE, y },
    {
      jianImg: image('arrow', { x: -STEP_SIDE, y: 0, w: 28, h: 36 }),
      nextLvImg: image('img_biaoti_04', { ...BADGE, stretch: true }),
      nextLvTF: label('', BADGE_TEXT),
    },
  ),
});

export const STEP_SIZE = { w: 496, h: BADGE.h };

/** Shows the present and the next step. Without `next`, the first badge stands alone in the middle. */
export function drawStep(badges: NodesOf<ReturnType<typeof stepBadges>>, now: string, next?: string): void {
  badges.curBox.x = next ? -STEP_SIDE : 0;
  badges.curLvTF.text = now;
  badges.nextBox.visible = !!next;
  badges.nextLvTF.text = next ?? '';
}

/**
 * A sheet for what a step brings. It fills the room that a tab has left, with hills at its foot. With a height `h`, the
 * rest of the room is left to the stage.
 */
export const gainSheet = <Content extends Pieces>(content: Content, h?: number) =>
  stack(
    { grow: true, w: 624, h },
    {
      groundImg: image(LookPicture.card, { fill: true, stretch: true }),
      hillsImg: image('ui_hills', { wbottom: 10, x: 0, w: 604, h: 160, stretch: true, alpha: 0.14 }),
      gainBox: column({ fill: true, pad: 16 }, content),
    },
  );
