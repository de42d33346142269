import type { Prefab } from '#engine/assets/Prefab';
import type { ScrollView } from '#engine/controls/ScrollView';
import { Layout } from '#engine/layout/Layout';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { CBaseView } from '../base/CBaseView';
import { CommonFrameTabBtn } from './CommonFrameTabBtn';
import { scrollToTab } from './scrollToTab';
import type { TabView } from './TabContent';
import type { TabData } from './TabData';

/** Base of the frames of windows and scenes: a row of tabs, and a box for the selected one's view. */
export class TabFrame extends CBaseView {
  declare tabPanel: ScrollView;
  declare tabItem: Prefab;
  declare viewBox: Node;
  /** The tabs that are visible. */
  protected _infoList: readonly TabData[] = [];
  protected _selectIndex = -1;
  /** Buttons by UI id. A hidden tab keeps its button, and with it its view. */
  private readonly _tabBtnMap = new Map<string, CommonFrameTabBtn>();
  private _checkStopClickHandler: (() => boolean) | undefined;
  private selected: CommonFrameTabBtn | undefined;

  override onInit(): void {
    this.addListener(this.viewBox, NodeEvent.SIZE_CHANGED, () => this.selected?.fitContent());
  }

  override onHide(): void {
    this.deselect();
  }

  /** Shows these tabs and selects one. With `single` a tab that is alone has no row of tabs. */
  setData(list: readonly TabData[], index = 0, single = false): void {
    this.deselect();
    this._infoList = list.filter((data) => data.checkIsShow());
    for (const button of this._tabBtnMap.values()) button.visible = false;
    for (const [place, data] of this._infoList.entries()) this.showButton(data, place);
    const count = this._infoList.length;
    if (single && count === 1) {
      (this.buttonAt(0) as CommonFrameTabBtn).visible = false;
      this.selectIndex = 0;
      return;
    }
    this.selectIndex = index < count ? index : 0;
    this.tabBox.getComponent(Layout)?.updateLayout();
    this.placeTabs();
    scrollToTab(this.tabPanel, index < count ? index : 0, count);
  }

  get selectIndex(): number {
    return this._selectIndex;
  }

  /** Does nothing if the tab is locked. */
  set selectIndex(index: number) {
    if (index === this._selectIndex || this._checkStopClickHandler?.()) return;
    const button = this.buttonAt(index);
    if (button?.canSelect()) this.select(button, index);
  }

  /** Selects the tab again, so that its view is filled anew. */
  refresh(index = 0): void {
    this.deselect();
    this.selectIndex = index;
  }

  /** While `isStopped` returns true, no other tab can be selected. */
  checkStopClick(isStopped: () => boolean): void {
    this._checkStopClickHandler = isStopped;
  }

  getCurTabData(): TabData | undefined {
    return this.selected?.data;
  }

  /** Null while no tab is selected, or while its view is being created. */
  getCurrentSelectView(): TabView | null {
    return this.selected?.additionView ?? null;
  }

  getBtnByUIID(uiId: string): CommonFrameTabBtn | undefined {
    return this._tabBtnMap.get(uiId);
  }

  /** Whether there is such a tab and it is selected. */
  checkBtnByUIID(uiId: string): boolean {
    return this.getBtnByUIID(uiId)?.getSelected() ?? false;
  }

  /** Scrolls a tab into view. Guides call it again and again, so it does nothing if the player has just scrolled. */
  getScrollViewByUIID(uiId: string): void {
    const index = this._infoList.findIndex((data) => data.uiId === uiId);
    if (index >= 0 && !this.tabPanel.isBrowsed) scrollToTab(this.tabPanel, index, this._infoList.length);
  }

  /** The node with the buttons. */
  get tabBox(): Node {
    return this.tabPanel.content as Node;
  }

  protected buttonAt(index: number): CommonFrameTabBtn | undefined {
    const data = this._infoList[index];
    return data && this._tabBtnMap.get(data.uiId);
  }

  protected select(button: CommonFrameTabBtn, index: number): void {
    if (this.selected) void this.selected.setSelected(false);
    this.selected = button;
    this._selectIndex = index;
    void button.setSelected(true, true);
  }

  /** Selects a tab, or tells the player what opens it. If the row cuts the tab off, it is scrolled into view. */
  protected onTab(index: number): void {
    this._infoList[index]?.checkCanSelect(true);
    this.selectIndex = index;
    const button = this.buttonAt(index);
    if (button) this.tabPanel.scrollIntoView(button);
  }

  /** Fits the scroll view to the row of tabs. */
  protected placeTabs(): void {}

  protected deselect(): void {
    this._selectIndex = -1;
    this.selected = undefined;
    for (const button of this._tabBtnMap.values()) void button.setSelected(false);
  }

  private showButton(data: TabData, index: number): void {
    let button = this._tabBtnMap.get(data.uiId);
    if (!button) {
      button = this.tabItem.instantiate().getComponent(CommonFrameTabBtn) as CommonFrameTabBtn;
      this._tabBtnMap.set(data.uiId, button);
    }
    this.tabBox.addChildAt(button, index);
    button.visible = true;
    button.setData(index, this.viewBox, data, this.onTab.bind(this));
  }
}
