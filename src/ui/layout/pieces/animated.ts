import { Animation } from '#engine/animation/Animation';
import type { NodeLike } from '#engine/scene/Component';
import { toNode } from '#engine/scene/Node';
import { createClip } from '../../animation/clips';
import { Piece, type Pieces } from '../Piece';

/**
 * Adds an `Animation` with these clips to an element. The first one is the default. The view plays them with
 * `getComponent(Animation)`.
 */
export function animated<T extends NodeLike, C extends Pieces>(piece: Piece<T, C>, ...clips: string[]): Piece<T, C> {
  const make = (name: string) => {
    const made = piece.make(name);
    toNode(made).addComponent(Animation).clips = clips.map(createClip);
    return made;
  };
  return new Piece<T, C>(make, piece.place, piece.more);
}
