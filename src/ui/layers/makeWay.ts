import type { NodeLike } from '#engine/scene/Component';
import { type Node, toNode } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { PanelClass } from '../UIHooks';
import { LayerType } from './LayerType';
import { layerOf } from './layerAbove';

/**
 * Closes the window around the target if it would hide the ordinary one to which it has just led; with the scene that was
 * seen before, also if it has led back there and lies behind it now.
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
