import type { Prefab } from '#engine/assets/Prefab';
import { Layout } from '#engine/layout/Layout';
import { Component } from '#engine/scene/Component';
import type { DataOf } from '../list/VList';
import { UIUtil } from '../UIUtil';

/** A box that holds one view for each entry of a short list. Long lists scroll: those are a `VList`. */
export class Repeater<Item extends Component> extends Component {
  template!: Prefab;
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
    this.getComponent(Layout)?.updateLayout();
  }
}
