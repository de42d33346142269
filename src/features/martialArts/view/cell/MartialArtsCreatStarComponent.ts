import type { Node } from '#engine/scene/Node';
import type { Place } from '#ui/layout/Piece';
import { row } from '#ui/layout/pieces';
import { NXImage } from '#ui/widgets/NXImage';
import { StarContainer } from '#ui/widgets/star/StarContainer';
import { StarType } from '#ui/widgets/star/StarType';

const STAR_SIZE = 28;

/** The place for a card's stars. */
export const starRowBox = (place: Place = {}) =>
  row({ live: true, gap: -4, w: 5 * STAR_SIZE, h: STAR_SIZE, ...place }, {});

function fitStar(star: Node): void {
  const picture = star.getComponent(NXImage);
  if (picture) picture.sizeMode = 'custom';
  star.size(STAR_SIZE, STAR_SIZE);
}

/** Draws the stars of a card. */
export class MartialArtsCreatStarComponent {
  /** With `showsEmpty` the places of the missing stars are drawn too. */
  static creatStar(node: Node, count: number, scale = 1, showsEmpty = false): void {
    node.scaleXY(scale, scale);
    const stars = StarContainer.create(node, fitStar);
    if (showsEmpty) stars.renderOpt(StarType.MARTIAL_ARTS, count);
    else stars.render(StarType.MARTIAL_ARTS, count);
  }
}
