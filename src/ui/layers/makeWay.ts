import type { NodeLike } from '#engine/scene/Component';
import { type Node, toNode } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LayerType } from './LayerType';
import { layerOf } from './layerAbove';

/** Closes the window around the target if it would hide the ordinary one to which it has just led. */
export function makeWay(target: NodeLike): void {
  if (layerOf(target) <= LayerType.UI) return;
  const panels = [...App.gui.layerImlp.ui_nodes.values()].map(({ cPanel }) => cPanel);
  for (let node: Node | null = toNode(target); node; node = node.parent) {
    const panel = panels.find((each) => each?.node === node);
    if (panel) {
      panel.closeSelf();
      return;
    }
  }
}
