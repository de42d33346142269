import { App } from '#framework/App';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { lateView, openViewOn } from '#model/openView';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bySort } from '../opening/UiSettings';
import { StorageBoxReg } from './StorageBoxReg';
import type { StorageData } from './StorageData';

const WINDOW = 'StorageBoxWin';

/** Storage boxes: one entry that holds several functions as the tabs of one window. */
@SingletonM
@RegGlobalM('StorageBoxMgr')
export class StorageBoxMgr {
  declare static readonly ins: StorageBoxMgr;

  private readonly uiInBoxMap = new Map<string, string>();
  /** The boxes and tabs that were opened, oldest first. */
  private readonly backStack: string[] = [];
  /** The tab that was visible last, for each opened box. */
  private readonly backRecord = new Map<string, string>();
  private currentUiid: string | undefined;

  /** Opens a box, the box of a tab, or a tab without a box. The tab that is shown first is given by `tabUiId` alone. */
  static openBox(uiId: string, tabUiId?: string): boolean {
    const { ins } = StorageBoxMgr;
    if (ins.getOpenBox(uiId).length === 0) {
      App.tips.toast(`没有注册的收纳盒:${uiId}`);
      return false;
    }
    ins.backStack.push(uiId);
    ins.currentUiid = uiId;
    openViewOn(LayerType.UI, WINDOW, uiId, tabUiId);
    return true;
  }

  /** Goes back to the box that this one was opened from, or closes the window. */
  static closeBox(clearsStack = false): void {
    const { ins } = StorageBoxMgr;
    if (clearsStack) ins.backStack.length = 0;
    let previous = ins.backStack.pop();
    while (previous !== undefined && previous === ins.currentUiid) previous = ins.backStack.pop();
    if (previous !== undefined && StorageBoxMgr.openBox(previous)) return;
    ins.currentUiid = undefined;
    App.gui.closeUI(lateView(WINDOW));
  }

  /** Called when the window has closed, in whatever way. Drops the way back to earlier boxes. */
  static forget(): void {
    StorageBoxMgr.ins.backStack.length = 0;
    StorageBoxMgr.ins.currentUiid = undefined;
    StorageBoxMgr.clearRecord();
  }

  /** Lets an open window choose its tab again. */
  static refresh(): void {
    StorageBoxMgr.clearRecord();
    const window = lateView(WINDOW);
    const { currentUiid } = StorageBoxMgr.ins;
    if (window && currentUiid) WindowMgr.getPopUp(window)?.onRefresh?.(currentUiid);
  }

  static isBoxOpen(tabUiId: string): boolean {
    return MainUIMgr.ins.checkFun(tabUiId) && (StorageBoxReg.getRegData(tabUiId)?.tab.isShow() ?? false);
  }

  static addRecord(tabUiId: string): void {
    const { backRecord, currentUiid } = StorageBoxMgr.ins;
    if (currentUiid) backRecord.set(currentUiid, tabUiId);
  }

  /** The tab that was visible last, if it is still open. */
  static getRecord(uiId: string): string | undefined {
    const tab = StorageBoxMgr.ins.backRecord.get(uiId);
    return tab && StorageBoxMgr.isBoxOpen(tab) ? tab : undefined;
  }

  static removeRecord(tabUiId: string): void {
    const { backRecord } = StorageBoxMgr.ins;
    for (const [box, tab] of backRecord) if (tab === tabUiId) backRecord.delete(box);
  }

  static clearRecord(): void {
    StorageBoxMgr.ins.backRecord.clear();
  }

  /** Finds the box of each tab. If two boxes list a tab, it belongs to the later one. */
  init(): void {
    this.uiInBoxMap.clear();
    for (const box of UiSettingLO.getAll())
      for (const tab of box.storageBoxData ?? []) this.uiInBoxMap.set(tab, box.id);
    StorageBoxReg.ins.reg();
  }

  getParent(uiId: string): string | undefined {
    return this.uiInBoxMap.get(uiId);
  }

  isStorageBox(uiId: string): boolean {
    return !!UiSettingLO.get(uiId)?.storageBoxData?.length;
  }

  /** The tabs of the window that this UI id opens, in the order of the tab bar. Closed ones are included. */
  getOpenBox(uiId: string): StorageData[] {
    const box = this.isStorageBox(uiId) ? uiId : this.getParent(uiId);
    const entriesOf = (uiIds: readonly string[]) => uiIds.flatMap((tab) => StorageBoxReg.getRegData(tab) ?? []);
    if (!box) return entriesOf([uiId]);
    return entriesOf(UiSettingLO.get(box)?.storageBoxData ?? [])
      .filter((entry) => entry.viewCls)
      .sort(bySort);
  }
}
