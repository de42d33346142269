import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { scrollToTab } from '#ui/frames/scrollToTab';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { repeat, scroll } from '#ui/layout/pieces';
import { TabItem, type TabLooks } from '#ui/widgets/tabs/TabItem';

export interface PriceTab {
  text: string;
  isSelected: boolean;
  hasDot?: boolean;
  onSelect(): void;
}

const WIDTH = 560;
const TAB_WIDTH = 132;
const GAP = 8;

/** A tab for the gifts of one price. */
@component('PriceTabItem', 'CustomGiftTabItem', 'ChargeDayGiftTabItem', 'MysticGiftTabItem')
class PriceTabItem extends bind(TabItem, {}, { w: TAB_WIDTH }) {
  setData({ text, isSelected, hasDot, onSelect }: PriceTab, looks: TabLooks): void {
    this.looks = { ...looks, size: TypeSize.large };
    this.showTab(text, isSelected, hasDot);
    this.setTap(onSelect);
  }
}

const PriceTabsH = bind(
  CBaseView,
  {
    panel: scroll(
      { horizontal: true, fill: false, w: WIDTH, h: 80 },
      { tabBox: repeat(() => PriceTabItem, { flow: 'row', gap: GAP }) },
    ),
  },
  { flow: 'stack', w: WIDTH, h: 80 },
);

/** One tab for each pack of a window, with its price. They stand in the middle, and scroll when they are many. */
@component('PriceTabs')
export class PriceTabs extends PriceTabsH {
  /** What the row was scrolled for. */
  private place = '';

  override onHide(): void {
    this.place = '';
  }

  show(tabs: readonly PriceTab[], looks: TabLooks): void {
    this.tabBox.show(tabs, (item, tab) => item.setData(tab, looks));
    this.panel.w = Math.min(WIDTH, tabs.length * (TAB_WIDTH + GAP) - GAP);
    const selected = Math.max(
      0,
      tabs.findIndex((tab) => tab.isSelected),
    );
    const place = `${selected}/${tabs.length}`;
    // Drawn again at every change of an activity, the row stays where a finger has moved it.
    if (place !== this.place) scrollToTab(this.panel, selected, tabs.length);
    this.place = place;
  }
}
