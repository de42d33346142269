import type { Component, NodeLike } from '#engine/scene/Component';
import { type Node, toNode } from '#engine/scene/Node';

/** Where an element stands. Inside a row, column, grid or stack the box decides what is left out. */
export interface Place {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  anchorX?: number;
  anchorY?: number;
  scale?: number;
  angle?: number;
  alpha?: number;
  /** Margins to the parent's edges, kept when the window changes. */
  wleft?: number;
  wright?: number;
  wtop?: number;
  wbottom?: number;
  wcenterX?: number;
  wcenterY?: number;
  /** One margin for all four edges. */
  sidedAlign?: number;
  /** False: hidden at first, though running. */
  visible?: boolean;
  /** False: not active at first. */
  active?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: a layout holds elements of every kind
export type Pieces = Record<string, Piece<any, any>>;
// biome-ignore lint/complexity/noBannedTypes: an element without children adds no names
export type NoPieces = {};

/** One element of a layout: how to make it, and the elements inside it. */
export class Piece<T extends NodeLike = Node, C extends Pieces = NoPieces> {
  constructor(
    /** Makes the element; the view's field of this name gets the result. */
    readonly make: (name: string) => T,
    readonly place: Place = {},
    readonly children?: C,
    /** Places the children once they have been made. */
    readonly arrange?: (node: Node) => void,
  ) {}
}

type ValueOf<P> = P extends Piece<infer T, infer _C> ? T : never;
type ChildrenOf<P> = P extends Piece<infer _T, infer C> ? (keyof C extends never ? unknown : NodesOf<C>) : unknown;
/** The intersection of a record's values. Each goes through a parameter, where `unknown` swallows none. */
type IntersectValues<R> = { [K in keyof R]: (value: R[K]) => void }[keyof R] extends (value: infer I) => void
  ? I
  : never;

/** Every named element of a layout, those inside its boxes included, with its type. */
export type NodesOf<C> = { [K in keyof C]: ValueOf<C[K]> } & IntersectValues<{ [K in keyof C]: ChildrenOf<C[K]> }>;

const PLACE_ORDER = [
  'wleft',
  'wright',
  'wtop',
  'wbottom',
  'wcenterX',
  'wcenterY',
  'sidedAlign',
  'alpha',
  'angle',
  'visible',
  'active',
] as const satisfies readonly (keyof Place)[];

export function applyPlace(node: Node, place: Place): void {
  if (place.anchorX !== undefined || place.anchorY !== undefined) {
    node.anchor(place.anchorX ?? node.anchor_X, place.anchorY ?? node.anchor_Y);
  }
  if (place.w !== undefined || place.h !== undefined) node.size(place.w ?? node.w, place.h ?? node.h);
  if (place.x !== undefined || place.y !== undefined) node.pos(place.x ?? node.x, place.y ?? node.y);
  if (place.scale !== undefined) node.scaleXY(place.scale, place.scale);
  for (const key of PLACE_ORDER) {
    const value = place[key];
    if (value !== undefined) (node as unknown as Record<string, unknown>)[key] = value;
  }
}

/** Makes the elements below `parent` and gives each to the field of `view` that bears its name. */
export function buildPieces(parent: Node, view: object, pieces: Pieces): void {
  for (const [name, piece] of Object.entries(pieces)) {
    const made = piece.make(name) as Node | Component;
    const node = toNode(made);
    node.name = name;
    applyPlace(node, piece.place);
    if (name in view) throw new Error(`Layout of ${view.constructor.name}: the name "${name}" is already taken`);
    (view as Record<string, unknown>)[name] = made;
    if (piece.children) buildPieces(node, view, piece.children);
    piece.arrange?.(node);
    parent.addChildLast(node);
  }
}
