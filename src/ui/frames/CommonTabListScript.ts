import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { clamp } from '#framework/core/numbers';
import { WindowMgr } from '../layers/WindowMgr';
import { arrangeView } from '../layout/bind';
import { UIHooks } from '../UIHooks';
import { UIUtil } from '../UIUtil';
import { CommonTabListScriptH, TAB_GAP } from './CommonTabListScript.h';
import { CommonTabScript } from './CommonTabScript';
import { scrollToTab } from './scrollToTab';
import type { TabView } from './TabContent';
import type { TabData } from './TabData';

/** The smallest width of a tab. If not all of them fit, the row scrolls. */
const MIN_TAB_WIDTH = 112;
const MAX_TAB_WIDTH = 184;
const PURSE_HEIGHT = 48;

/** Tabs inside a window, above the selected one's view. Windows have it as their `tabList`. */
@component('CommonTabListScript', 'CommonTabView')
export class CommonTabListScript extends CommonTabListScriptH {
  /** The tabs that are visible. */
  private _infoList: readonly TabData[] = [];
  private readonly _list: CommonTabScript[] = [];
  private _selectIndex = -1;
  /** Width of all tabs. */
  private rowWidth = Number.POSITIVE_INFINITY;
  private _onSelectHandler: ((index: number) => void) | undefined;
  private _checkStopClickHandler: (() => boolean) | undefined;

  override onInit(): void {
    this.addListener(this.viewBox, NodeEvent.SIZE_CHANGED, () => this._list[this._selectIndex]?.fitContent());
    // When the screen changes, the layout stretches the row.
    this.addListener(this.tabPanel.node, NodeEvent.SIZE_CHANGED, this.fitRow);
  }

  /** Deselects the tab, so that its view is filled anew when the list is visible again. */
  override onHide(): void {
    this._selectIndex = -1;
  }

  /** Shows those of the tabs that the player can see already, and selects one. */
  setData(list: readonly TabData[], index = 0, show = true): void {
    this._infoList = list.filter((data) => UIHooks.checkShowCondition(data.conditionId, false));
    const currencyTypes = list.find((data) => data.currencyTypes?.length)?.currencyTypes;
    if (currencyTypes) void this.currencyPanel.Show(currencyTypes);
    // If any tab has currencies, their row keeps its place on all tabs.
    this.currencyPanel.h = currencyTypes ? PURSE_HEIGHT : 0;
    arrangeView(this.node);
    const count = this._infoList.length;
    const share = (this.w + TAB_GAP) / Math.max(1, count) - TAB_GAP;
    const width = clamp(share, MIN_TAB_WIDTH, MAX_TAB_WIDTH);
    const onTab = this.onTab.bind(this);
    UIUtil.simpleReuse(this.tabList, this._list, this.tabPrefab, this._infoList, CommonTabScript, (tab, at) => {
      tab.w = width;
      arrangeView(tab.node);
      tab.setData(at, this.viewBox, tab.dataSource, onTab);
    });
    for (const tab of this._list.slice(count)) tab.hideContent();
    this._selectIndex = -1;
    this.selectIndex = index;
    this.tabPanel.visible = show;
    this.rowWidth = count * (width + TAB_GAP) - TAB_GAP;
    this.fitRow();
    this.tabList.getComponent(Layout)?.updateLayout();
    scrollToTab(this.tabPanel, index, count);
  }

  /** Selects the tab again, so that its view is filled anew. */
  refresh(index = 0): void {
    if (!this._list.length) return;
    for (const tab of this._list) void tab.setSelected(false);
    this._selectIndex = -1;
    this.selectIndex = index;
  }

  get selectIndex(): number {
    return this._selectIndex;
  }

  /** Does nothing if the tab is locked. */
  set selectIndex(index: number) {
    if (index === this._selectIndex || this._checkStopClickHandler?.()) return;
    const tab = this._infoList[index] && this._list[index];
    if (!tab?.checkCanSelect()) return;
    void this._list[this._selectIndex]?.setSelected(false);
    void tab.setSelected(true);
    void this.currencyPanel.Show(tab.data.currencyTypes);
    this._selectIndex = index;
    this._onSelectHandler?.(index);
  }

  /** The handler is called whenever another tab is selected. */
  setSelectHandler(onSelect: (index: number) => void): void {
    this._onSelectHandler = onSelect;
  }

  /** While `isStopped` returns true, no other tab can be selected. */
  checkStopClick(isStopped: () => boolean): void {
    this._checkStopClickHandler = isStopped;
  }

  /** The node with the buttons. */
  get tabList(): Node {
    return this.tabPanel.content as Node;
  }

  getTabData(index: number): TabData | undefined {
    return this._infoList[index];
  }

  getTabView(index: number): TabView | null {
    return this._list[index]?.additionView ?? null;
  }

  getBtnByUIID(uiId: string): CommonTabScript | undefined {
    return this._list[this._infoList.findIndex((data) => data.uiId === uiId)];
  }

  getCurrentSelectView(): TabView | null {
    return this.getTabView(this._selectIndex);
  }

  /** Few tabs stand in the middle. */
  private fitRow(): void {
    this.tabPanel.w = Math.min(this.w, this.rowWidth);
  }

  /** Selects a tab, or tells the player what opens it. */
  private onTab(index: number): void {
    this._list[index]?.checkCanSelect(true);
    this.selectIndex = index;
    UIHooks.checkGuide?.();
    WindowMgr.ins.eventSelectViewEnd();
  }
}
