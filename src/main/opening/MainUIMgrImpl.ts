import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { MainBtnReg } from '../buttons/MainBtnReg';
import { FeatureEntries } from '../FeatureEntries';
import { Standings } from '../hubs/Standings';
import { MenuEvents } from '../menus/MenuEvents';
import { StorageBoxMgr } from '../storage/StorageBoxMgr';
import { StorageBoxReg } from '../storage/StorageBoxReg';
import { MainSwiperTimeHelper } from '../widgets/MainSwiperTimeHelper';
import { activitiesOf } from './activities';
import { OpenUITable } from './OpenUITable';
import { RedPointTreeReg } from './RedPointTreeReg';
import type { UiSetting } from './UiSettings';

const isOpen = (activity: BaseActivityParser): boolean => activity.isOpen();

/** Turns a UI id into an open view, and knows whether the player may have it now. */
export class MainUIMgrImpl extends MainUIMgr {
  private activityEntries: ReadonlySet<string> | undefined;

  /** Builds every table that features fill. Until then no function has a view, a check or a tab. */
  static init(): void {
    OpenUITable.ins.clear();
    RedPointTreeReg.ins.linkStorageBoxes();
    StorageBoxMgr.ins.init();
    OpenUITable.ins.openRegister();
    MainBtnReg.ins.register();
    FeatureEntries.run('cards', MainSwiperTimeHelper.ins);
    FeatureEntries.run('menuEvents', MenuEvents.ins);
    FeatureEntries.run('standings', Standings.ins);
  }

  openFun(uiId: string, args: unknown = []): void {
    if (!this.checkFun(uiId, true)) {
      // No condition tells of a season that is still to come.
      if (ConditionMgr.checkConditionByUiId(uiId)) App.tips.toast('暂未开启');
      return;
    }
    const record = OpenUITable.ins.get(uiId);
    // Tasks and the ways to an item lead to the tab that they name, not to the one that was seen last.
    const tab = StorageBoxReg.getView(uiId) ? uiId : undefined;
    if (record) record.exe(args);
    else if (!StorageBoxMgr.openBox(uiId, tab) && PlatformInfo.isDebug)
      App.tips.toast(`请注册UIID:${uiId}对应的打开方法`);
  }

  /** Every menu asks this for every button at every task event: it makes nothing and scans no table. */
  checkFun(uiId: string, showTips = false): boolean {
    const row = UiSettingLO.get(uiId);
    if (!row) return false;
    const { conditionID } = row;
    if (conditionID) {
      if (!ConditionMgr.checkShowCondition(conditionID, showTips, true)) return false;
      if (!ConditionMgr.checkCondition(conditionID, showTips, true)) return false;
    }
    this.activityEntries ??= new Set(ActivityTypeConfigLO.getAll().map((activity) => activity.clientType));
    if (this.activityEntries.has(uiId)) return activitiesOf(uiId).some(isOpen);
    if (row.storageBoxData?.length) return this.checkIsOpenStorage(row);
    return OpenUITable.ins.get(uiId)?.checkOpenFun?.() ?? true;
  }

  /** The first open child speaks for the box, whatever later ones would say. */
  checkIsOpenStorage({ storageBoxData }: UiSetting): boolean {
    for (const child of storageBoxData ?? []) {
      if (this.checkFun(child)) return StorageBoxReg.getRegData(child)?.tab.isShow() ?? true;
    }
    return false;
  }

  isInMain(): boolean {
    const scene = OpenUITable.ins.get(UiId.MAIN_ENTER)?.viewCls;
    if (!scene || !WindowMgr.getPopUp(scene)) return false;
    return !BattleRoomMgr.ins.isFighting;
  }

  closeAllWinReturnToMainScene(): void {
    const shown = App.gui.layerImlp.ui_nodes;
    WindowMgr.closeAllByType();
    // A walk passes over covered scenes, and each scene that closes uncovers the next.
    let before: number;
    do {
      before = shown.size;
      WindowMgr.closeAllByType('CBaseScene');
    } while (shown.size < before);
  }
}
