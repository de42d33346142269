import { Widget } from '#engine/layout/Widget';
import type { Component, NodeLike } from '#engine/scene/Component';
import { Node, type Point, toNode } from '#engine/scene/Node';

/** Place and size of an element. The box around it determines everything that is left out. */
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
  /** Takes the room that its row or column has left. */
  grow?: boolean;
  /** Fills the height of its row, or the width of its column. */
  fill?: boolean;
  /** Lies over the middle of the element before it, and takes no room of its own. */
  over?: boolean;
  /** False hides it at first, although its components run. */
  visible?: boolean;
  /** False makes it inactive at first. */
  active?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: a layout holds elements of every kind
export type Pieces = Record<string, Piece<any, any>>;
// biome-ignore lint/complexity/noBannedTypes: an element without children adds no names
export type NoPieces = {};

/** An element that was made, with those inside it. Boxes measure and place it. */
export interface Part {
  readonly node: Node;
  readonly place: Place;
  readonly box: Box | undefined;
  readonly parts: readonly Part[];
  /** Where its box has placed it. If it is elsewhere, code has moved it. */
  placed?: Point;
  /** True if it was hidden when its view was last fitted. It takes no room then. */
  isLeftOut?: boolean;
}

/** Places the elements of a node. */
export interface Box {
  /** Gives the node the size that its elements need. They have their own sizes already. */
  measure(part: Part): void;
  /** Places the elements. The node has its size already. */
  arrange(part: Part): void;
}

export interface PieceParts<T, C extends Pieces> {
  /** The elements inside it. */
  children?: C;
  /** Places those elements. */
  box?: Box;
  /** The node to which they are added, if it isn't the element's own. */
  inside?: (made: T) => Node;
  /** The place of the element if it is directly in a window and has no place of its own. */
  inWindow?: Place;
}

/** One element of a layout: how it is made, and the elements inside it. */
export class Piece<T = Node, C extends Pieces = NoPieces> {
  constructor(
    /** Makes the element, usually a node or a component. The view's field with this name gets the result. */
    readonly make: (name: string) => T,
    readonly place: Place = {},
    readonly more: PieceParts<T, C> = {},
  ) {}
}

type ValueOf<P> = P extends Piece<infer T, infer _C> ? T : never;
/** For an element without children the type may be inferred as `any`, which would make every name valid. */
type HasNames<C> = 0 extends 1 & C ? false : keyof C extends never ? false : true;
type ChildrenOf<P> = P extends Piece<infer _T, infer C> ? (HasNames<C> extends true ? NodesOf<C> : unknown) : unknown;
/** The intersection of a record's values. They are parameter types first, as `unknown` would absorb the others. */
type IntersectValues<R> = { [K in keyof R]: (value: R[K]) => void }[keyof R] extends (value: infer I) => void
  ? I
  : never;

/** Every named element of a layout with its type, including those inside its boxes. */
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

/** Makes the elements below `parent`, and sets each to the field of `view` with its name. */
export function buildPieces(parent: Node, view: object, pieces: Pieces, isWindow = false): Part[] {
  const parts: Part[] = [];
  for (const [name, piece] of Object.entries(pieces)) {
    if (name in view) throw new Error(nameClash(view.constructor.name, name));
    const made = piece.make(name) as unknown;
    (view as Record<string, unknown>)[name] = made;
    // A template has no node, as it is only used to make others.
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

/** Keeps a node at its margins when the window changes its size later. */
export function follow(node: Node): void {
  (node.getComponent(Widget) as Widget).alignMode = 'always';
}

/** Whether an element follows the others. One with a place or margin of its own doesn't. */
export function isFlowing(place: Place): boolean {
  return OWN_PLACE.every((key) => place[key] === undefined);
}

/** Sizes all elements from the inside out, and places them from the outside in. */
export function settle(part: Part): void {
  measure(part);
  arrange(part);
  // Done twice, as the height of wrapped text depends on the width that it gets first.
  measure(part);
  arrange(part);
}

/** Updates which elements are left out. Hidden ones take no room, visible ones do. */
export function leaveOutHidden(part: Part): void {
  for (const child of part.parts) {
    child.isLeftOut = !child.node.visible;
    leaveOutHidden(child);
  }
}

/** Places the elements again after the node's size has changed. What code has moved stays, and margins are kept. */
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
