import { Layout } from '#engine/layout/Layout';
import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { prefabOf } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';

/** Shows one cell for each of `datas` in a box that holds nothing else; cells are kept for the next time. */
export function fillCells<Cell extends Component, Data>(
  parent: Node,
  cls: new () => Cell,
  datas: readonly Data[],
  fill: (cell: Cell, data: Data) => void,
): Cell[] {
  const cells = parent.children.flatMap((child) => child.getComponent(cls) ?? []);
  UIUtil.simpleReuse(parent, cells, prefabOf(cls), datas);
  for (const [index, data] of datas.entries()) {
    const cell = cells[index];
    if (cell) fill(cell, data);
  }
  parent.getComponent(Layout)?.updateLayout();
  return cells;
}
