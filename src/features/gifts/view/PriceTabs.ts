import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { scrollToTab } from '#ui/frames/scrollToTab';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label, redDot, repeat, scroll } from '#ui/layout/pieces';

interface TabLook {
  skin: string;
  color: string;
  stroke?: string;
}

export interface PriceTabLooks {
  selected: TabLook;
  plain: TabLook;
}

export interface PriceTab {
  text: string;
  isSelected: boolean;
  hasDot?: boolean;
  onSelect(): void;
}

const WIDTH = 560;
const TAB_WIDTH = 132;
const GAP = 8;

const PriceTabItemH = bind(
  CBaseView,
  {
    bgImg: image('', { w: TAB_WIDTH, h: 72, stretch: true }),
    priceTF: label('', { w: TAB_WIDTH - 24, size: TypeSize.large }),
    redImg: redDot({ x: 50, y: 24 }),
  },
  { flow: 'stack', w: TAB_WIDTH, h: 72 },
);

/** One price. */
@component('PriceTabItem', 'CustomGiftTabItem', 'ChargeDayGiftTabItem', 'MysticGiftTabItem')
class PriceTabItem extends PriceTabItemH {
  private tab: PriceTab | undefined;

  override onShow(): void {
    this.addClick(this, () => this.tab?.onSelect());
  }

  setData(tab: PriceTab, looks: PriceTabLooks): void {
    this.tab = tab;
    const { skin, color, stroke } = tab.isSelected ? looks.selected : looks.plain;
    this.bgImg.skin = skin;
    this.priceTF.text = tab.text;
    this.priceTF.fontColor = color;
    this.priceTF.stroke = stroke ? 2 : 0;
    if (stroke) this.priceTF.strokeColor = stroke;
    this.redImg.visible = !!tab.hasDot;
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
  show(tabs: readonly PriceTab[], looks: PriceTabLooks): void {
    this.tabBox.show(tabs, (item, tab) => item.setData(tab, looks));
    this.panel.w = Math.min(WIDTH, tabs.length * (TAB_WIDTH + GAP) - GAP);
    const selected = tabs.findIndex((tab) => tab.isSelected);
    scrollToTab(this.panel, Math.max(0, selected), tabs.length);
  }
}
