import type { Node } from '#engine/scene/Node';
import { Piece, type Pieces } from '../Piece';
import { addPicture } from './picture';

/** Adds a picture behind a box, with the size of the box. */
export function backed<C extends Pieces>(piece: Piece<Node, C>, picture: string): Piece<Node, C> {
  const make = (name: string) => addPicture(piece.make(name), picture, true).node;
  return new Piece<Node, C>(make, piece.place, piece.more);
}
