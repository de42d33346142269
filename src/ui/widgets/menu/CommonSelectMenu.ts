import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { blockTouches } from '../../base/blockTouches';
import { UIUtil } from '../../UIUtil';
import type { CommonMenuData, MenuKey } from './CommonMenuData';
import type { CommonMenuItem } from './CommonMenuItem';
import { CommonSelectMenuH } from './CommonSelectMenu.h';

/** The background is this much wider than the entries. */
const SIDE_MARGINS = 30;

/** The open list of a drop-down menu. It hangs from its upper edge, and scrolls if it is too long. */
@component('CommonSelectMenu')
export class CommonSelectMenu extends CommonSelectMenuH {
  /** Greatest height. With 0 or less the list is as high as its entries. */
  maxH = 0;
  selectKey: MenuKey | undefined;
  private entries: readonly CommonMenuData[] = [];
  private readonly items: CommonMenuItem[] = [];
  private handler: ((entry: CommonMenuData) => void) | null = null;

  get contentBox(): Node {
    return this.panel.content as Node;
  }

  get selectData(): CommonMenuData | undefined {
    return this.entries.find((entry) => entry.hasKey(this.selectKey));
  }

  setMenu(entries: readonly CommonMenuData[], onSelect: (entry: CommonMenuData) => void): void {
    blockTouches(this.node, true);
    this.entries = entries;
    this.handler = onSelect;
    this.selectKey = entries[0]?.key;
    this.panel.scrollToTop();
    this.refresh();
  }

  setSelectKey(key: MenuKey): void {
    this.selectKey = key;
    this.refresh();
  }

  show(): void {
    this.visible = true;
    this.refresh();
  }

  hide(): void {
    this.visible = false;
  }

  private refresh(): void {
    const { panel, contentBox, entries } = this;
    const width = this.w - SIDE_MARGINS;
    this.diImg.w = this.w;
    panel.w = contentBox.w = width;
    UIUtil.simpleReuse(contentBox, this.items, this.menuPrefab, entries, (item: CommonMenuItem, index: number) => {
      item.w = width;
      item.setData(this.selectKey, this.select, index === entries.length - 1);
    });
    contentBox.getComponent(Layout)?.updateLayout();
    // `panel.y` is its distance below the upper edge, as a negative number.
    const margins = 2 * panel.y;
    panel.h = this.maxH <= 0 ? contentBox.h : Math.min(contentBox.h, this.maxH + margins);
    this.diImg.h = this.h = panel.h - margins;
    this.scrollToSelected();
  }

  private scrollToSelected(): void {
    const last = this.entries.length - 1;
    const index = this.entries.findIndex((entry) => entry.hasKey(this.selectKey));
    this.panel.scrollToPercentVertical(index <= 0 ? 1 : 1 - index / last);
  }

  private readonly select = (entry: CommonMenuData): void => {
    this.selectKey = entry.key;
    this.handler?.(entry);
  };
}
