import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { CBaseView } from '../../base/CBaseView';
import { prefabOf } from '../../layout/bind';
import { UIUtil } from '../../UIUtil';
import { TabBarItem } from './TabBarItem';

const GAP = 8;

/** Tabs side by side that share the whole width; one of them is selected. */
@component('TabBar')
export class TabBar extends CBaseView {
  /** Called when the player selects another tab. */
  selectHandler: ((index: number) => void) | null = null;
  private readonly items: TabBarItem[] = [];
  private texts: readonly string[] = [];
  private dots: readonly boolean[] = [];
  private selected = 0;

  override onShow(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.refresh);
    this.refresh();
  }

  override onHide(): void {
    this.node.off(NodeEvent.SIZE_CHANGED, this, this.refresh);
  }

  /** The texts of the tabs. When they change, the same index stays selected if it still exists. */
  get array(): readonly string[] {
    return this.texts;
  }
  set array(texts: readonly string[]) {
    this.texts = texts;
    if (this.selected >= texts.length) this.selected = 0;
    this.refresh();
  }

  /** For each tab, whether it has a red dot. */
  set redDots(dots: readonly boolean[]) {
    this.dots = dots;
    this.refresh();
  }

  /** The index of the selected tab. Setting it calls no handler. */
  get selectIndex(): number {
    return this.selected;
  }
  set selectIndex(index: number) {
    this.selected = index;
    this.refresh();
  }

  /** The node of a tab, for guides. */
  tabAt(index: number): Node | undefined {
    return this.items[index]?.node;
  }

  private refresh(): void {
    const width = (this.w + GAP) / Math.max(1, this.texts.length) - GAP;
    const show = (item: TabBarItem, index: number) => {
      item.setData(this.texts[index], width, index === this.selected, this.dots[index]);
      item.x = (width - this.w) / 2 + index * (width + GAP);
    };
    const listen = (item: TabBarItem, index: number) => this.addClick(item, () => this.select(index));
    UIUtil.simpleReuse(this, this.items, prefabOf(TabBarItem), this.texts, show, listen);
  }

  private select(index: number): void {
    if (index === this.selected) return;
    this.selectIndex = index;
    this.selectHandler?.(index);
  }
}
