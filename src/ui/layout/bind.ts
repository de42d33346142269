import { Prefab } from '#engine/assets/Prefab';
import { ScrollView } from '#engine/controls/ScrollView';
import { Widget } from '#engine/layout/Widget';
import { type AnyClass, ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import type { VList } from '../list/VList';
import { FlowBox, type FlowKind, type FlowOptions } from './FlowBox';
import { addFrame, type FrameKind, frameOf } from './frame';
import {
  applyPlace,
  arrangeAgain,
  buildPieces,
  leaveOutHidden,
  type NodesOf,
  nameClash,
  type Part,
  type Pieces,
  type Place,
  settle,
} from './Piece';

/** Size and place of a view's own node, and how its elements follow each other. */
export interface ViewOptions extends Place, FlowOptions {
  /** The default is a column, centred if the view is higher. Elements with a place of their own aren't in it. */
  flow?: FlowKind;
  /** The picture behind the elements. By default windows have a paper scroll with a close button, other views none. */
  frame?: FrameKind;
}

interface Layout {
  pieces: Pieces;
  options: ViewOptions;
}

type ComponentClass<T extends Component = Component> = new () => T;

/** Height of the sign for an empty list. */
const EMPTY_HEIGHT = 280;
/** Lists of at least this height usually have more rows than they can show. */
const LONG_LIST = 360;

const layouts = new Map<AnyClass, Layout>();
const prefabs = new Map<ComponentClass, Prefab>();
const partOfView = new WeakMap<Node, Part>();
/** Long lists that were given more room, and boxes for later views, which may have their view by now. */
const roomy = new WeakSet<Node>();
/** Views that are as high as their content, on every screen. */
const fitted = new WeakSet<Node>();

/**
 * Extends a view's base class by one typed field for each element of its layout. The fields are set before `onLoad`.
 */
export function bind<B extends ComponentClass, C extends Pieces>(
  Base: B,
  pieces: C,
  options: ViewOptions = {},
): Omit<B, 'prototype'> & (new () => InstanceType<B> & NodesOf<C>) {
  checkNames(Base, pieces, new Set(elementNames(Base)));
  // biome-ignore lint/suspicious/noExplicitAny: a mixin's constructor takes any arguments
  const Bound = class extends (Base as new (...args: any[]) => Component) {};
  layouts.set(Bound, { pieces, options });
  return Bound as never;
}

/** Whether the class was made by `bind`, or extends one that was. Only such a view can be created by itself. */
export function isView(cls: AnyClass): cls is ComponentClass {
  return layoutsOf(cls).length > 0;
}

/** The view class as a prefab. Its node has the registered name of the class and the component. */
export function prefabOf<T extends Component>(cls: ComponentClass<T>): Prefab {
  let prefab = prefabs.get(cls);
  if (!prefab) {
    const name = ClassRegistry.nameOf(cls);
    if (!name) throw new Error(`${cls.name} has no registered name. Put @component('${cls.name}') above it.`);
    prefab = new Prefab(name, () => createView(cls, name).node);
    prefabs.set(cls, prefab);
  }
  return prefab;
}

/** Creates a view on a new node. */
export function createView<T extends Component>(cls: ComponentClass<T>, name: string = cls.name): T {
  const node = new Node(name);
  const view = node.attachComponent(new cls());
  // A view may extend another bound view, whose elements come first.
  const found = layoutsOf(cls);
  if (found.length === 0) return view;
  const options: ViewOptions = Object.assign({}, ...found.map((layout) => layout.options));
  const frame = frameOf(cls, options.frame);
  const place = { ...frame.place, ...options };
  applyPlace(node, place);
  addFrame(node, frame, Object.assign({}, ...found.map((layout) => layout.pieces)));
  const parts = found.flatMap((layout) => buildPieces(node, view, layout.pieces, frame.isWindow));
  const justify = options.justify ?? (frame.isScreen ? 'start' : 'center');
  const box = new FlowBox(options.flow ?? 'column', { ...options, justify, pad: options.pad ?? frame.pad });
  const part: Part = { node, place, box, parts };
  settle(part);
  partOfView.set(node, part);
  if (frame.isScreen) {
    node.on(NodeEvent.SIZE_CHANGED, node, () => {
      // Kept, so that the view has the screen's size even when its elements are measured again.
      Object.assign(place, { w: node.w, h: node.h });
      arrangeAgain(part);
    });
  }
  return view;
}

/** Places the elements of a view again, after the size of its node has changed. */
export function arrangeView(node: Node): void {
  const part = partOfView.get(node);
  if (part) arrangeAgain(part);
}

/**
 * Makes a view higher, with all boxes and views down to the long list in it. Without such a list nothing changes, nor
 * after `fitScroll` and `fitList`. A negative `room` makes it lower again.
 */
export function giveRoom(node: Node, room: number): void {
  const part = partOfView.get(node);
  if (part && !fitted.has(node)) heighten(part, room);
}

function heighten(part: Part, room: number): boolean {
  const own = partOfView.get(part.node) ?? part;
  const { node, box, parts } = own;
  const isLong = roomy.has(node) || hasLongList(part);
  // An element with a `y` of its own would be in the wrong place then.
  if (!isLong && parts.some(({ place }) => !!place.y)) return false;
  // In a column the first list takes all the room. Elements side by side grow together.
  const isColumn = box instanceof FlowBox && box.kind === 'column';
  if (!isLong && !(isColumn ? parts.some(by(room)) : parts.filter(by(room)).length > 0)) return false;
  if (isLong) roomy.add(node);
  node.h += room;
  // Kept, so that a view with a height of its own has the room even when its elements are measured again.
  if (own !== part && own.place.h !== undefined) own.place.h += room;
  arrangeAgain(own);
  return true;
}

const by = (room: number) => (part: Part) => heighten(part, room);

/** Whether the part is a long list that may grow, or a box for a view that will have one. */
function hasLongList({ node, place }: Part): boolean {
  if (place.grow === false) return false;
  const isUpright = node.getComponent<VList>('VList')?.isUpright ?? node.getComponent(ScrollView)?.vertical;
  return node.h >= LONG_LIST && (isUpright ?? (!!place.grow && node.children.length === 0));
}

/** Fits a view to its elements and places them as its layout says, margins too. Hidden elements take no room. */
export function fitView(node: Node): void {
  const part = partOfView.get(node);
  if (!part) return;
  const { w, h } = node;
  leaveOutHidden(part);
  settle(part);
  if (node.w !== w || node.h !== h) for (const each of part.parts) each.node.getComponent(Widget)?.windowResized();
}

/** Like `fitView`, and makes one of its scroll views as high as its content, up to a limit. It scrolls to its top. */
export function fitScroll(node: Node, panel: ScrollView, maxHeight: number): void {
  fitted.add(node);
  fitView(node);
  panel.h = Math.min(panel.content?.h ?? 0, maxHeight);
  fitView(node);
  panel.scrollToTop();
}

/** Like `fitScroll`, for a list that has its array. An empty list keeps room for its sign. */
export function fitList(node: Node, list: VList, maxHeight: number): void {
  fitted.add(node);
  fitView(node);
  const needed = list.array.length > 0 ? list.contentSize.height : EMPTY_HEIGHT;
  list.h = Math.min(needed, maxHeight);
  fitView(node);
  list.scrollToTop(null);
}

function layoutsOf(cls: AnyClass): Layout[] {
  const found: Layout[] = [];
  for (let each: AnyClass | null = cls; each; each = Object.getPrototypeOf(each) as AnyClass | null) {
    const layout = layouts.get(each);
    if (layout) found.unshift(layout);
  }
  return found;
}

function* elementNames(cls: AnyClass): Iterable<string> {
  for (const layout of layoutsOf(cls)) yield* namesIn(layout.pieces);
}

function* namesIn(pieces: Pieces): Iterable<string> {
  for (const [name, piece] of Object.entries(pieces)) {
    yield name;
    if (piece.more.children) yield* namesIn(piece.more.children as Pieces);
  }
}

/** Checks the names where the layout is defined, so that an error doesn't wait until the view is opened. */
function checkNames(Base: AnyClass, pieces: Pieces, taken: Set<string>): void {
  for (const name of namesIn(pieces)) {
    if (taken.has(name) || name in Base.prototype) throw new Error(nameClash(`a view on ${Base.name}`, name));
    taken.add(name);
  }
}
