import { Node } from '#engine/scene/Node';
import { FlowBox, type FlowKind, type FlowOptions } from '../FlowBox';
import { type NoPieces, Piece, type Pieces, type Place } from '../Piece';

export type BoxOptions = Place & FlowOptions;

/** A plain container, whose elements have places of their own. */
export function box<C extends Pieces = NoPieces>(place: Place = {}, children?: C): Piece<Node, C> {
  return new Piece<Node, C>((name) => new Node(name), place, { children });
}

/** Elements side by side. */
export function row<C extends Pieces = NoPieces>(options: BoxOptions = {}, children?: C): Piece<Node, C> {
  return flow('row', options, children);
}

/** Elements below one another. */
export function column<C extends Pieces = NoPieces>(options: BoxOptions = {}, children?: C): Piece<Node, C> {
  return flow('column', options, children);
}

/** Elements in lines of `columns`, or of as many as fit. */
export function grid<C extends Pieces = NoPieces>(options: BoxOptions = {}, children?: C): Piece<Node, C> {
  return flow('grid', options, children);
}

/** Elements over one another, the last on top. */
export function stack<C extends Pieces = NoPieces>(options: BoxOptions = {}, children?: C): Piece<Node, C> {
  return flow('stack', options, children);
}

function flow<C extends Pieces>(kind: FlowKind, options: BoxOptions, children?: C): Piece<Node, C> {
  const flowBox = new FlowBox(kind, options);
  const make = (name: string) => {
    const node = new Node(name);
    // Boxes that code fills while the game runs need a live layout.
    if (options.live ?? !children) flowBox.keepLive(node, options);
    return node;
  };
  return new Piece<Node, C>(make, options, { children, box: flowBox });
}
