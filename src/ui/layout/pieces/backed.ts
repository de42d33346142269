import type { Node } from '#engine/scene/Node';
import { Piece, type Pieces } from '../Piece';
import { addPicture } from './picture';

/** Puts a picture behind a box, which stretches with it. */
export function backed<C extends Pieces>(piece: Piece<Node, C>, picture: string): Piece<Node, C> {
  const make = (name: string) => addPicture(piece.make(name), picture, true).node;
  return new Piece<Node, C>(make, piece.place, piece.more);
}
