import { Prefab } from '#engine/assets/Prefab';
import { type AnyClass, ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { applyPlace, buildPieces, type NodesOf, type Pieces, type Place } from './Piece';

interface Layout {
  pieces: Pieces;
  root: Place;
}

type ComponentClass<T extends Component = Component> = new () => T;

const layouts = new Map<AnyClass, Layout>();
const prefabs = new Map<ComponentClass, Prefab>();

/**
 * A view's base class with one typed field for every element of its layout. The fields are filled
 * before `onLoad`. `root` is the size and place of the view's own node.
 */
export function bind<B extends ComponentClass, C extends Pieces>(
  Base: B,
  pieces: C,
  root: Place = {},
): Omit<B, 'prototype'> & (new () => InstanceType<B> & NodesOf<C>) {
  // biome-ignore lint/suspicious/noExplicitAny: a mixin's constructor takes any arguments
  const Bound = class extends (Base as new (...args: any[]) => Component) {};
  layouts.set(Bound, { pieces, root });
  return Bound as never;
}

/** The view class as an asset: its node bears the class's registered name and carries its component. */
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

/** Makes a view on a node of its own. */
export function createView<T extends Component>(cls: ComponentClass<T>, name: string = cls.name): T {
  const node = new Node(name);
  const view = node.attachComponent(new cls());
  // A view may extend another bound view: the elements of its bases come first.
  for (const layout of layoutsOf(cls)) {
    applyPlace(node, layout.root);
    buildPieces(node, view, layout.pieces);
  }
  return view;
}

function layoutsOf(cls: ComponentClass): Layout[] {
  const found: Layout[] = [];
  for (let each: AnyClass | null = cls; each; each = Object.getPrototypeOf(each) as AnyClass | null) {
    const layout = layouts.get(each);
    if (layout) found.unshift(layout);
  }
  return found;
}
