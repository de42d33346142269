import type { Prefab } from '#engine/assets/Prefab';
import { Layout } from '#engine/layout/Layout';
import { Component } from '#engine/scene/Component';
import type { DataOf } from '../list/VList';
import { UIUtil } from '../UIUtil';

/** A box that holds one view for each entry of a short list. Long lists scroll: those are a `VList`. */
export class Repeater<Item extends Component> extends Component {
  template!: Prefab;
  /** What a row may take: one that needs more is shown smaller. 0: it takes what it needs. */
  maxWidth = 0;
  private readonly made: Item[] = [];

  get items(): Item[] {
    return this.made.filter((item) => item.visible);
  }

  /** The box has its new size when this returns. */
  show<Data extends DataOf<Item>>(
    entries: readonly Data[],
    fill: (item: Item, entry: Data, index: number) => void,
  ): void {
    UIUtil.simpleReuse(this, this.made, this.template, entries, (item: Item, index: number) =>
      fill(item, entries[index], index),
    );
    const layout = this.getComponent(Layout);
    if (!layout) return;
    if (this.maxWidth) this.fit(layout.neededSize.w);
    layout.updateLayout();
  }

  private fit(needed: number): void {
    const { node, maxWidth } = this;
    if (needed <= maxWidth && node.scaleX === 1) return;
    node.w = Math.max(needed, maxWidth);
    node.scaleX = node.scaleY = maxWidth / node.w;
  }
}
