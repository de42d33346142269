import { Director } from '#engine/scene/Director';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { findShown, shownBelow } from '../driver/findShown';
import { middleOnScreen } from '../driver/middleOnScreen';
import { type Touchable, touchables } from '../driver/touchables';

/** Something that takes a tap. */
export interface Target extends Touchable {
  /** The names from its view down to it; the same at every visit. */
  path: string;
  kind: 'plain' | 'tab' | 'exit';
}

const EXIT = /(close|back|return|cancel|exit|quit|skip|home)(Btn|Box)?$|^模态$|^tipsMask$/i;
const TAB = /tab/i;

/** The nodes of the open views and tips by their classes' names, the latest last. */
export function openViews(): Map<string, Node> {
  const panels = [...App.gui.layerImlp.ui_nodes.values()].flatMap(({ cPanel }) => cPanel ?? []);
  return new Map([...panels, ...TipsMgr.ins.tipsStack].map((view) => [view.constructor.name, view.node]));
}

/** What a finger can reach now, in these views or anywhere; of the cells of a list only the first `mostAlike`. */
export function targets(views?: readonly string[], mostAlike = Infinity): Target[] {
  const open = openViews();
  const pathOf = pathsFrom(open);
  const counts = new Map<string, number>();
  return touchables(views?.flatMap((view) => open.get(view) ?? []))
    .reverse()
    .flatMap(({ node, at }) => {
      const path = pathOf(node);
      const kind = EXIT.test(node.name) ? 'exit' : TAB.test(node.name) ? 'tab' : 'plain';
      const count = (counts.get(path) ?? 0) + 1;
      counts.set(path, count);
      if (count > mostAlike && kind !== 'tab') return [];
      return [{ node, at, kind, path: count > 1 ? `${path}#${count}` : path }];
    });
}

/** The names from a node's view down to it. Outside all views the last two do. */
function pathsFrom(views: ReadonlyMap<string, Node>): (node: Node) => string {
  const viewsByNode = new Map([...views].map(([name, node]) => [node, name]));
  return (node) => {
    const names: string[] = [];
    for (let each: Node | null = node; each; each = each.parent) {
      const view = viewsByNode.get(each);
      if (view) return [view, ...names].join('/');
      names.unshift(each.name);
    }
    return names.slice(-2).join('/');
  };
}

/** Finds a place to tap by the crawler's path or the driver's. None while something else would get the tap. */
export function findTarget(path: string): Pick<Target, 'at'> | undefined {
  const all = targets();
  const exact = all.find((each) => each.path === path);
  if (exact) return exact;
  const node = findShown(Director.ins.root, path.split('/'));
  if (!node) return undefined;
  const at = middleOnScreen(node);
  for (let each: typeof node | null = node; each; each = each.parent) {
    if (all.some((target) => target.node === each)) return { at };
  }
  return all.find((target) => shownBelow(node).includes(target.node));
}
