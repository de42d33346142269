import { Widget } from '#engine/layout/Widget';
import type { Component, NodeLike } from '#engine/scene/Component';
import { Node, type Point, toNode } from '#engine/scene/Node';

/** Where an element stands. What is left out, the box around it decides. */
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
  /** Takes what its row or column has left. */
  grow?: boolean;
  /** As high as its row, or as wide as its column. */
  fill?: boolean;
  /** Lies over the element before it, in the middle, and takes no room of its own. */
  over?: boolean;
  /** False: hidden at first, though running. */
  visible?: boolean;
  /** False: not active at first. */
  active?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: a layout holds elements of every kind
export type Pieces = Record<string, Piece<any, any>>;
// biome-ignore lint/complexity/noBannedTypes: an element without children adds no names
export type NoPieces = {};

/** One element that was made, with those inside it, as the boxes see them. */
export interface Part {
  readonly node: Node;
  readonly place: Place;
  readonly box: Box | undefined;
  readonly parts: readonly Part[];
  /** Where its box put it; elsewhere, code has moved it. */
  placed?: Point;
  /** It was hidden when its view was last fitted, and takes no room. */
  isLeftOut?: boolean;
}

/** Gives the elements of a node their places. */
export interface Box {
  /** Gives the node the size that its elements need; their own sizes stand already. */
  measure(part: Part): void;
  /** Places the elements; the node's size stands. */
  arrange(part: Part): void;
}

export interface PieceParts<T, C extends Pieces> {
  /** The elements inside it. */
  children?: C;
  /** What places them. */
  box?: Box;
  /** The node they are added to, when it is not the element's own. */
  inside?: (made: T) => Node;
  /** Where the element goes when it stands directly in a window and has no place of its own. */
  inWindow?: Place;
}

/** One element of a layout: how to make it, and the elements inside it. */
export class Piece<T = Node, C extends Pieces = NoPieces> {
  constructor(
    /** Makes the element, a node or a component as a rule; the view's field of this name gets the result. */
    readonly make: (name: string) => T,
    readonly place: Place = {},
    readonly more: PieceParts<T, C> = {},
  ) {}
}

type ValueOf<P> = P extends Piece<infer T, infer _C> ? T : never;
/** An element given without children may be inferred to have any: that must not make every name valid. */
type HasNames<C> = 0 extends 1 & C ? false : keyof C extends never ? false : true;
type ChildrenOf<P> = P extends Piece<infer _T, infer C> ? (HasNames<C> extends true ? NodesOf<C> : unknown) : unknown;
/** The intersection of a record's values. Each goes through a parameter, where `unknown` swallows none. */
type IntersectValues<R> = { [K in keyof R]: (value: R[K]) => void }[keyof R] extends (value: infer I) => void
  ? I
  : never;

/** Every named element of a layout, those inside its boxes included, with its type. */
export type NodesOf<C> = { [K in keyof C]: ValueOf<C[K]> } & IntersectValues<{ [K in keyof C]: ChildrenOf<C[K]> }>;

const OWN_PLACE = [
  'x',
  'y',
  'wleft',
  'wright',
  'wtop',
  'wbottom',
  'wcenterX',
  'wcenterY',
  'sidedAlign',
  'over',
] as const satisfies readonly (keyof Place)[];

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
export function buildPieces(parent: Node, view: object, pieces: Pieces, isWindow = false): Part[] {
  const parts: Part[] = [];
  for (const [name, piece] of Object.entries(pieces)) {
    if (name in view) throw new Error(nameClash(view.constructor.name, name));
    const made = piece.make(name) as unknown;
    (view as Record<string, unknown>)[name] = made;
    // A template stands for elements to come and has no node of its own.
    if (!isNodeLike(made)) continue;
    const { children, box, inside, inWindow } = piece.more;
    const isOnFrame = isWindow && inWindow && isFlowing(piece.place);
    const place = isOnFrame ? { ...piece.place, ...inWindow } : piece.place;
    const node = toNode(made);
    node.name = name;
    applyPlace(node, place);
    if (isOnFrame) follow(node);
    const inner = inside ? inside(made) : node;
    parts.push({ node, place, box, parts: children ? buildPieces(inner, view, children) : [] });
    parent.addChildLast(node);
  }
  return parts;
}

/** A window may change its size at any time; what stands on its frame goes with it. */
export function follow(node: Node): void {
  (node.getComponent(Widget) as Widget).alignMode = 'always';
}

/** An element with a place or a margin of its own stands where it says; the others follow each other. */
export function isFlowing(place: Place): boolean {
  return OWN_PLACE.every((key) => place[key] === undefined);
}

/** Gives every element its size, from the inside out, and its place, from the outside in. */
export function settle(part: Part): void {
  measure(part);
  arrange(part);
  // Text that wraps has its height only now that its width is known.
  measure(part);
  arrange(part);
}

/** Hidden elements take no room from now on, those shown again do. */
export function leaveOutHidden(part: Part): void {
  for (const child of part.parts) {
    child.isLeftOut = !child.node.visible;
    leaveOutHidden(child);
  }
}

/** Places the elements again after the node got another size. What code has moved stays there, and margins are kept. */
export function arrangeAgain(part: Part): void {
  const moved = part.parts.filter(({ node, placed }) => node.x !== placed?.x || node.y !== placed?.y);
  const before = part.parts.map(({ node }) => ({ x: node.x, y: node.y, w: node.w, h: node.h }));
  part.box?.arrange(part);
  part.parts.forEach((child, index) => {
    const { node } = child;
    const { x, y, w, h } = before[index];
    if (moved.includes(child)) node.pos(x, y);
    else child.placed = { x: node.x, y: node.y };
    node.getComponent(Widget)?.windowResized();
    if (node.w !== w || node.h !== h) arrangeAgain(child);
  });
}

export function nameClash(owner: string, name: string): string {
  return (
    `Layout of ${owner}: "${name}" is already the name of another element or of a member of its base class. ` +
    'Every element needs a name of its own, also across boxes: rename this one in the .h.ts file.'
  );
}

function arrange(part: Part): void {
  part.box?.arrange(part);
  for (const child of part.parts) {
    child.placed = { x: child.node.x, y: child.node.y };
    arrange(child);
  }
}

function measure(part: Part): void {
  for (const child of part.parts) measure(child);
  part.box?.measure(part);
}

function isNodeLike(made: unknown): made is NodeLike {
  return made instanceof Node || (made as Component | null)?.__isComponent === true;
}
