import { SHUnit } from '#battle/sim/unit/SHUnit';
import { PrefabPool } from '#battle/view/base/PrefabPool';
import { RoundActor } from '#battle/view/round/RoundActor';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { EventfulComponent } from '#engine/scene/EventfulComponent';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { EventDispatcher } from '#framework/core/EventDispatcher';
import { Listener } from '#framework/core/Listener';
import { ResBase } from '#framework/loader/ResBase';
import { onReset } from '#framework/modules/singletons';

/** How many there are of each thing, by a text that says where to look for it. */
export type Counts = Map<string, number>;

const NODE = 'node in';
/** A pool makes a node only when it is empty, so it never keeps more than were once in use together. */
const IDLE_NODE = 'idle node in';

/** Nodes that have had a component or a parent, and what else was listened to; components are found by their nodes. */
const seen = new Set<object>();
onReset(() => seen.clear());
noteUsers(EventDispatcher.prototype, 'on');
noteUsers(EventDispatcher.prototype, 'once');
noteUsers(Listener.prototype, 'on');
noteUsers(Node.prototype, 'attachComponent');
noteUsers(Node.prototype, 'removeSelf');

/** The small views that a battle keeps for their next use. */
const idleViews = new WeakSet<Node>();
const { get, recover } = PrefabPool.prototype;
PrefabPool.prototype.get = function (this: PrefabPool, cls) {
  const view = get.call(this, cls);
  if (view) idleViews.delete(view.node);
  return view as never;
};
PrefabPool.prototype.recover = function (this: PrefabPool, view) {
  recover.call(this, view);
  idleViews.add(view.node);
};

/** What no closed view may leave: timers, and listeners of anything that outlives views. */
export function countRunning(): Counts {
  const counts: Counts = new Map();
  for (const { caller, method, repeat } of App.timer._handlers) {
    // The timer drops the calls of destroyed things when they fall due. Files wait for their end.
    if (method && !Object(caller).destroyed && !(caller instanceof ResBase))
      add(counts, `${repeat ? 'loop' : 'timer'} ${nameOf(caller, method)}`);
  }
  for (const source of seen) {
    if (source instanceof Listener) addModelListeners(counts, source);
    // Nodes go with their views, and so do their listeners.
    else if (source instanceof EventDispatcher && !(source instanceof Node) && !isOfFighter(source))
      addListeners(counts, source);
  }
  return counts;
}

/** Counts the same, and every node that has not been destroyed, with its components and those who listen to it. */
export function countAll(): Counts {
  const counts = countRunning();
  for (const node of seen) {
    if (!(node instanceof Node)) continue;
    if (!node.isValid) {
      seen.delete(node);
      continue;
    }
    for (const child of node.children) seen.add(child);
    if (isOfFighter(node)) continue;
    const root = rootOf(node);
    const isIdle = Reflect.get(root, '__InPool') || idleViews.has(root) || isIdleSound(root);
    add(counts, `${isIdle ? IDLE_NODE : NODE} ${root.name.replace(/\d+/g, '')}`);
    addListeners(counts, node);
    for (const each of node.components) if (each instanceof EventfulComponent) addListeners(counts, each['events']);
  }
  return counts;
}

/** What not even the first opening may leave. Listeners may stay, as it may have made a model that listens. */
export function countLoopsAndViews(): Counts {
  const isOfView = (what: string) => ClassRegistry.byName(/^listener (\w+)/.exec(what)?.[1] ?? '') !== undefined;
  return new Map([...countRunning()].filter(([what]) => what.startsWith('loop') || isOfView(what)));
}

/** What has become more, and by how many. */
export function growth(before: Counts, after: Counts): Counts {
  const changes = [...after].map(([what, count]) => [what, count - (before.get(what) ?? 0)] as const);
  // A node that has moved from a view into a pool isn't a new one.
  const hasMoreNodes = nodesOf(after) > nodesOf(before);
  const counts = (what: string) => !what.startsWith(IDLE_NODE) && (hasMoreNodes || !what.startsWith(NODE));
  return new Map(changes.filter(([what, more]) => more > 0 && counts(what)));
}

function noteUsers<Name extends string>(prototype: Record<Name, (...args: never[]) => unknown>, name: Name): void {
  const method = prototype[name];
  prototype[name] = function (this: object, ...args) {
    if (this.constructor !== EventDispatcher) seen.add(this);
    return method.apply(this, args);
  };
}

function addModelListeners(counts: Counts, { _datas }: Listener): void {
  for (const [type, records] of _datas) {
    for (const { callObj, callFun } of records) addListener(counts, callObj, callFun, type);
  }
}

function addListeners(counts: Counts, source: EventDispatcher): void {
  for (const [type, entries] of source['subscriptions'] ?? []) {
    for (const { caller, method } of entries) addListener(counts, caller, method, type);
  }
}

/** Tells listeners that are shown from others: another window that has opened meanwhile may go on listening. */
function addListener(counts: Counts, caller: unknown, method: { name: string } | null, type: string | number): void {
  const isShown = caller instanceof Component && caller.enabledInHierarchy;
  add(counts, `${isShown ? 'shown ' : ''}listener ${nameOf(caller, method)} of ${type}`);
}

function add(counts: Counts, what: string): void {
  counts.set(what, (counts.get(what) ?? 0) + 1);
}

/** Whether it belongs to somebody who fights just now: where a battle outlasts its window, they come and go. */
function isOfFighter(thing: object | null): boolean {
  if (thing instanceof SHUnit) return thing.battleScene.unitMgr.getUnitById(thing.id) === thing;
  if (thing instanceof RoundActor) return thing.room.unitMgr.getActorById(thing.unitId) === thing;
  return thing instanceof Node && isOfFighter(thing.parent);
}

const isIdleSound = (root: Node) => App.audio['effects'].pool.some(({ node }) => node === root);
const nodesOf = (counts: Counts) =>
  [...counts].reduce((sum, [what, count]) => sum + (what.includes(NODE) ? count : 0), 0);
const nameOf = (caller: unknown, method: { name: string } | null) => `${caller?.constructor.name}.${method?.name}`;
const rootOf = (node: Node): Node => (node.parent ? rootOf(node.parent) : node);
