import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { CBasePanel } from '#ui/base/CBasePanel';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CBaseWin } from '#ui/base/CBaseWin';

/** The scenes and windows that are visible over a view, in its own layer and in those above. */
export function panelsOver({ node }: Component): CBasePanel[] {
  const above = node.parent ? after(node.parent).flatMap((layer) => layer.children) : [];
  return [...after(node), ...above].flatMap(
    (each) => (each.visible && each.active && each.getComponent(CBasePanel)) || [],
  );
}

/** Whether touches can't get through the panel, as with every window, and with a celebration that a tap closes. */
export function takesAllTouches(panel: CBasePanel): boolean {
  return (panel instanceof CBaseScene || panel instanceof CBaseWin) && panel.stopPropagation;
}

function after(node: Node): readonly Node[] {
  const siblings = node.parent?.children ?? [];
  return siblings.slice(siblings.indexOf(node) + 1);
}
