import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { StorageBoxReg } from '#main/storage/StorageBoxReg';
import type { StorageData, StorageView } from '#main/storage/StorageData';
import { lateModel } from '#model/lateModel';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { arrangeView } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { watchActivities } from '../watchActivities';
import { StorageBoxWinH } from './StorageBoxWin.h';

declare module '#model/openView' {
  interface Views {
    StorageBoxWin: typeof StorageBoxWin;
  }
}

/** Shows the tabs of a storage box. The view of a tab that is not selected is inactive, so it hears of nothing. */
@component('StorageBoxWin')
export class StorageBoxWin extends StorageBoxWinH {
  /** What was handed to `openBox`: a box, or one of its tabs. */
  private uiId = '';
  private selected: string | undefined;
  /** The views of this opening by tab; null while one is being made. */
  private views = new Map<string, StorageView | null>();

  static override openUI(): void {
    App.log.error('请使用StorageBoxMgr.openBox()打开');
  }

  static override closeUI(): void {
    App.log.error('请使用StorageBoxMgr.closeBox()关闭');
  }

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.addListener(this.viewBox, NodeEvent.SIZE_CHANGED, () => {
      for (const view of this.views.values()) if (view) this.fit(view);
    });
  }

  override regView(): void {
    watchActivities(this, this.onTabsChange);
    const funds = lateModel('FundModule');
    if (funds) this.regViewFun(funds, 'GET_REWARD', this.onTabsChange);
  }

  override onRefresh(uiId: string, tabUiId?: unknown): void {
    this.uiId = uiId;
    const isAsked = typeof tabUiId === 'string' && StorageBoxMgr.isBoxOpen(tabUiId);
    const tab = isAsked ? tabUiId : this.chooseTab();
    this.select(tab);
    if (tab) this.tabBar.scrollTo(tab);
  }

  override onClose(): void {
    StorageBoxMgr.forget();
  }

  override onHide(): void {
    for (const view of this.views.values()) {
      view?.onSelectHide?.();
      view?.release();
    }
    this.views = new Map();
    this.selected = undefined;
  }

  private onTabsChange(): void {
    const { selected } = this;
    const isStillOpen = selected && StorageBoxMgr.isBoxOpen(selected);
    // A player who claims at the last moment would press a button of the next tab.
    if (selected && !isStillOpen) TouchInput.ins.dropTapsUntilSeen();
    this.select(isStillOpen ? selected : this.chooseTab());
  }

  /** The remembered tab, else the first in the order in which the box lists them. */
  private chooseTab(): string | undefined {
    const { ins } = StorageBoxMgr;
    const box = ins.isStorageBox(this.uiId) ? this.uiId : ins.getParent(this.uiId);
    const tabs = (box && UiSettingLO.get(box)?.storageBoxData) || [this.uiId];
    const canShow = (tab: string) => StorageBoxReg.getView(tab) && StorageBoxMgr.isBoxOpen(tab);
    return StorageBoxMgr.getRecord(this.uiId) ?? tabs.find(canShow);
  }

  /** The tab that is shown already is left alone: its own view may have asked for the choice. */
  private select(tab: string | undefined): void {
    const entry = tab && StorageBoxReg.getRegData(tab);
    if (!entry) {
      this.closeSelf();
      return;
    }
    StorageBoxMgr.addRecord(tab);
    this.tabBar.setData(StorageBoxMgr.ins.getOpenBox(this.uiId), tab, ({ uiid }) => this.select(uiid));
    if (tab === this.selected) return;
    this.selected = tab;
    this.titleView.setData(tab);
    void this.updateShowView(entry);
  }

  private async updateShowView({ uiid, viewCls, params }: StorageData): Promise<void> {
    if (!viewCls) {
      App.tips.toast(`UISettingID:${uiid}未注册面板`);
      return;
    }
    if (!this.views.has(uiid)) await this.load(uiid, viewCls);
    const view = this.views.get(uiid);
    if (!view || this.selected !== uiid) return;
    for (const other of this.views.values()) if (other) other.node.active = other === view;
    this.viewBox.addChildLast(view);
    this.fit(view);
    view.onSelectShow?.(...params);
    GuideMgr.ins.delayUpDis(2);
  }

  private async load(tab: string, viewCls: new () => StorageView): Promise<void> {
    const { views } = this;
    views.set(tab, null);
    const view = await UIUtil.imlpComponent(false, this.viewBox, viewCls);
    if (!view || views !== this.views) {
      views.delete(tab);
      view?.release();
      return;
    }
    view.node.active = tab === this.selected;
    views.set(tab, view);
  }

  private fit(view: StorageView): void {
    view.pos(0, 0).size(this.viewBox.w, this.viewBox.h);
    arrangeView(view.node);
  }
}
