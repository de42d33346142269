import type { Node } from '#engine/scene/Node';
import type { Place } from '../../layout/Piece';
import { row } from '../../layout/pieces';
import { NXImage } from '../NXImage';
import { StarContainer } from './StarContainer';
import { StarType } from './StarType';

/** A piece of a layout: a row that `showStars` fills. */
export const starRow = (place: Place = {}) => row({ gap: 0, ...place });

/** Makes a row of stars of this size. */
export function starsOfSize(starBox: Node, size: number): StarContainer {
  const resize = (star: Node) => {
    const picture = star.getComponent(NXImage);
    if (picture) picture.sizeMode = 'custom';
    star.size(size, size);
  };
  return StarContainer.create(starBox, resize);
}

/** Fills a row with `count` stars of this size. */
export function showStars(starBox: Node, count: number, size: number, type: StarType = StarType.STAR): void {
  starsOfSize(starBox, size).render(type, count);
}
