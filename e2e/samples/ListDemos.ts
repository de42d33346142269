import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView, prefabOf } from '#ui/layout/bind';
import { label, list } from '#ui/layout/pieces';
import type { CellRect } from '#ui/list/CellRect';
import { VirtualList } from '#ui/list/VirtualList';
import { VirtualListLayoutType } from '#ui/list/VirtualListLayoutType';
import type { Sample } from '../Sample';

const CELLS = 200;

const DemoCellH = bind(CBaseView, { numberTF: label('', { size: 20 }) }, { frame: 'card', w: 88, h: 72 });

@component('ListDemoCell')
class DemoCell extends DemoCellH {
  setData(text: string): void {
    this.numberTF.text = text;
  }
}

const VirtualListDemoH = bind(Component, { countTF: label('', { size: 20, y: -140 }) }, { w: 320, h: 240 });

/** 200 cells of different sizes in one of the layouts, with the number of nodes that show them. */
@component('VirtualListDemo')
class VirtualListDemo extends VirtualListDemoH {
  layoutType: VirtualListLayoutType = VirtualListLayoutType.ListVertical;
  private list!: VirtualList;

  override start(): void {
    const node = new Node('list').size(this.w, this.h);
    this.list = node.addComponent(VirtualList);
    this.list.layoutType = this.layoutType;
    this.list.spacingX = this.list.spacingY = 8;
    this.list.template = prefabOf(DemoCell);
    this.addChildLast(node);
    const setCell = (cell: Node, index: number) => cell.getComponent(DemoCell)?.setData(String(index + 1));
    this.list.init((rect, index) => this.sizeCell(rect, index), setCell, null);
    this.list.num = CELLS;
  }

  override lateUpdate(): void {
    const shown = this.list.node.getComponentInChildren(DemoCell)?.node.parent?.children.filter((cell) => cell.visible);
    this.countTF.text = `正在使用的节点数量:${shown?.length ?? 0}`;
  }

  private sizeCell(rect: CellRect, index: number): void {
    rect.width = 72 + ((index * 37) % 48);
    rect.height = 56 + ((index * 53) % 40);
    if (this.layoutType !== VirtualListLayoutType.Custom) return;
    rect.x = (index % 10) * 128 + ((index * 29) % 24);
    rect.y = Math.floor(index / 10) * 104 + ((index * 41) % 24);
  }
}

const VListDemoH = bind(Component, { demoList: list(() => DemoCell, { w: 320, h: 240 }) }, { w: 320, h: 240 });

@component('VListDemo')
class VListDemo extends VListDemoH {
  override start(): void {
    this.demoList.array = Array.from({ length: 20 }, (_, i) => String(i + 1));
  }
}

export const sample: Sample = ({ root }) => {
  const places = [440, 80, -280].flatMap((y) => [-176, 176].map((x) => [x, y] as const));
  const types = Object.values(VirtualListLayoutType);
  for (const [i, [x, y]] of places.entries()) {
    const demo = i < types.length ? createView(VirtualListDemo) : createView(VListDemo);
    if (demo instanceof VirtualListDemo) demo.layoutType = types[i] as VirtualListLayoutType;
    root.addChildLast(demo.pos(x, y));
  }
};
