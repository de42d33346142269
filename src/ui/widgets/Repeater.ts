import type { Prefab } from '#engine/assets/Prefab';
import { Layout } from '#engine/layout/Layout';
import { Component } from '#engine/scene/Component';
import type { DataOf } from '../list/VList';
import { UIUtil } from '../UIUtil';

/** A box with one view for each entry of a short list. For long lists that scroll, use `VList`. */
export class Repeater<Item extends Component> extends Component {
  template!: Prefab;
  /** Greatest width of a row. A wider one is scaled down. 0 means no limit. */
  maxWidth = 0;
  private readonly made: Item[] = [];

  get items(): Item[] {
    return this.made.filter((item) => item.visible);
  }

  /** When this returns, the box has its new size. */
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
