import type { Node } from '#engine/scene/Node';
import type { Place } from '../../layout/Piece';
import { row } from '../../layout/pieces';
import { NXImage } from '../NXImage';
import { StarContainer } from './StarContainer';
import { StarType } from './StarType';

/** A piece of a layout: the row that `showStars` fills. */
export const starRow = (place: Place = {}) => row({ gap: 0, ...place });

/** Fills a row with so many stars, each as large as `size`. */
export function showStars(starBox: Node, count: number, size: number, type: StarType = StarType.STAR): void {
  const resize = (star: Node) => {
    const picture = star.getComponent(NXImage);
    if (picture) picture.sizeMode = 'custom';
    star.size(size, size);
  };
  StarContainer.create(starBox, resize).render(type, count);
}
