import type { NodeLike } from '#engine/scene/Component';
import { type Node, toNode } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { PanelClass } from '../UIHooks';
import { LayerType } from './LayerType';
import { layerOf } from './layerAbove';

/**
 * Closes the window of a tapped link if it covers the view to which the link has led. `sceneBefore` is the scene that
 * was visible before the tap: if the link has led back to it, the window now lies behind it and is closed, too.
 */
export function makeWay(target: NodeLike, sceneBefore?: PanelClass | null): void {
  const panels = [...App.gui.layerImlp.ui_nodes.values()].flatMap(({ cPanel }) => cPanel ?? []);
  const isBack = sceneBefore === App.gui.nowScene;
  const scene = isBack ? panels.find((panel) => panel.constructor === sceneBefore) : undefined;
  for (let node: Node | null = toNode(target); node; node = node.parent) {
    const panel = panels.find((each) => each.node === node);
    if (!panel) continue;
    if (layerOf(target) > LayerType.UI || (scene && isInFront(scene.node, node))) panel.closeSelf();
    return;
  }
}

function isInFront(one: Node, other: Node): boolean {
  const siblings = other.parent?.children ?? [];
  return siblings.indexOf(one) > siblings.indexOf(other);
}
