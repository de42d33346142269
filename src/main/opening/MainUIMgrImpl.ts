import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { canGoElsewhere } from '#battle/view/room/neighbours';
import type { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { closeWindows } from '#ui/layers/closeWindows';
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

/** Opens the view of a UI id, and says whether the player may open it now. */
export class MainUIMgrImpl extends MainUIMgr {
  private activityEntries: ReadonlySet<string> | undefined;

  /** Builds all tables that features fill. Before that, no function has a view, a check or a tab. */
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
      // The function's conditions are met, but its own check says no, as before the start of a season. No toast was
      // shown.
      if (ConditionMgr.checkConditionByUiId(uiId)) App.tips.toast('暂未开启');
      return;
    }
    if (!canGoElsewhere()) return;
    const record = OpenUITable.ins.get(uiId);
    // Without the name of a tab the box would open the one that was visible last.
    const tab = StorageBoxReg.getView(uiId) ? uiId : undefined;
    if (record) record.exe(args);
    else if (!StorageBoxMgr.openBox(uiId, tab) && PlatformInfo.isDebug)
      App.tips.toast(`请注册UIID:${uiId}对应的打开方法`);
  }

  /** Whether the function is open. Menus ask this often for every button, so it makes no objects and scans no table. */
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

  /** Whether a box is open. This depends only on its first open child, whatever later ones would say. */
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
    // Repeated, as one pass leaves out covered scenes, and each scene that closes uncovers the next.
    let before: number;
    do {
      before = shown.size;
      WindowMgr.closeAllByType('CBaseScene');
    } while (shown.size < before);
    // A window with `ignoreClose` is left. On the main scene's own layer it would lie behind that, out of reach.
    closeWindows();
  }
}
