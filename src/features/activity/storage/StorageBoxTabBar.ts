import { component } from '#engine/scene/ClassRegistry';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import type { StorageData } from '#main/storage/StorageData';
import { CBaseView } from '#ui/base/CBaseView';
import { scrollToTab } from '#ui/frames/scrollToTab';
import { bind, prefabOf } from '#ui/layout/bind';
import { closeButton, scroll } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { StorageTabBtn } from './StorageTabBtn';

const StorageBoxTabBarH = bind(
  CBaseView,
  {
    closeBtn: closeButton({ x: -312, y: 0 }),
    tabPanel: scroll({ horizontal: true, x: -264, y: 14, w: 624, h: 96, anchorX: 0, gap: 0 }),
  },
  { w: 720, h: 104 },
);

/** The open tabs of a storage box from left to right, and the way back. */
@component('StorageBoxTabBar')
export class StorageBoxTabBar extends StorageBoxTabBarH {
  private readonly buttons: StorageTabBtn[] = [];
  private shown: readonly StorageData[] = [];

  override onShow(): void {
    this.addClick(this.closeBtn, () => StorageBoxMgr.closeBox());
  }

  /** `entries` are in their order; those that are closed get no button. */
  setData(entries: readonly StorageData[], selected: string, onSelect: (entry: StorageData) => void): void {
    const { content } = this.tabPanel;
    if (!content) return;
    this.shown = entries.filter(({ uiid }) => StorageBoxMgr.isBoxOpen(uiid));
    UIUtil.simpleReuse(content, this.buttons, prefabOf(StorageTabBtn), this.shown, (button: StorageTabBtn) => {
      const entry: StorageData = button.dataSource;
      entry.tab.init(button, entry);
      button.setData(entry, () => {
        onSelect(entry);
        this.scrollTo(entry.uiid);
      });
      button.selected = entry.uiid === selected;
    });
  }

  scrollTo(uiId: string): void {
    const index = this.shown.findIndex(({ uiid }) => uiid === uiId);
    scrollToTab(this.tabPanel, index, this.shown.length);
  }
}
