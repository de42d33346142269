import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import { FunctionOnConfigLO } from '#tables/main/FunctionOnConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import type { MainBottomBtn } from '../bottom/MainBottomBtn';
import { MenuEvents } from '../menus/MenuEvents';
import { panelsOver, takesAllTouches } from '../scene/panelsOver';
import { FunctionOnScene } from './FunctionOnScene';
import { readSeenVersions, writeSeenVersions } from './seenVersions';

/** Finds functions that have just opened, and starts one celebration for each. */
@SingletonM
export class FunctionOnMgr extends Listener {
  declare static readonly ins: FunctionOnMgr;

  /** The function that is being celebrated. */
  functionId: string | undefined;
  /** Functions that wait for their celebration. The last one is next. */
  private readonly functionOpenList: string[] = [];
  private pending: Set<string> | undefined;

  /** Records functions that are open at the login but never were recorded, as only newer versions are celebrated. */
  checkOpened(): void {
    const seen = readSeenVersions();
    const known = FunctionOnConfigLO.getAll().filter(
      ({ id, version }) => MainUIMgr.ins.checkFun(id) && (seen[id] ?? Number.POSITIVE_INFINITY) >= version,
    );
    this.setHistoryOpen(known.map((row) => row.id));
  }

  /** Adds functions that have opened to the queue, if the player is in the main city and no window is open. */
  checkFunctionInStack(): void {
    this.pending ??= this.start();
    const main = MainUIMgr.ins;
    if (SdkFacade.checkFlag(ChannelFlag.SH_ON) || !main.isInMain() || MainUIMgr.isPopUpClear() || isBarCovered())
      return;
    const opened: string[] = [];
    for (const id of this.pending) {
      if (!main.checkFun(id)) continue;
      this.pending.delete(id);
      if (!this.checkHistoryOpen(id)) opened.push(id);
    }
    if (this.pending.size === 0) this.unRegView();
    // Recorded before the celebrations, so that a player who leaves during one doesn't get it again.
    this.setHistoryOpen(opened);
    this.functionOpenList.push(...opened);
    this.checkFunctionOpen();
  }

  /** Starts the next celebration, unless one is running. */
  checkFunctionOpen(): void {
    if (this.functionId) return;
    this.functionId = this.functionOpenList.pop();
    if (!this.functionId) return;
    MainBottomAreaScene.ins?.getComp(this.functionId)?.onAnimationBefore();
    FunctionOnScene.openUI();
  }

  /** The entry of the bottom bar for the present function: its own, or that of the box that holds it. */
  getFunctionBtn(): MainBottomBtn | undefined {
    const bar = MainBottomAreaScene.ins;
    const id = this.functionId ?? '';
    const box = bar?.infos.find((uiId) => UiSettingLO.get(uiId)?.storageBoxData?.includes(id));
    const button = bar?.getComp(id) ?? bar?.getComp(box ?? '');
    if (!button) App.log.error('功能开启错误：功能ID必须收纳到底部某一个功能入口下', id);
    return button;
  }

  checkHistoryOpen(id: string): boolean {
    return (readSeenVersions()[id] ?? 0) >= versionOf(id);
  }

  setHistoryOpen(ids: readonly string[]): void {
    if (ids.length === 0) return;
    const seen = readSeenVersions();
    for (const id of ids) seen[id] = versionOf(id);
    writeSeenVersions(seen);
  }

  /** Called once in a run. Subscribes to events if celebrations are open at all, and returns the functions to watch. */
  private start(): Set<string> {
    if (MainUIMgr.ins.checkFun(UiId.FUNCTION_ON)) {
      MenuEvents.ins.watch(this, this.checkFunctionInStack);
      this.regViewFun(WindowMgr.ins, [WindowMgr.CLOSE_DIALOG, WindowMgr.CLOSE_FULL], this.checkFunctionInStack);
    }
    return new Set(FunctionOnConfigLO.getAll().map((row) => row.id));
  }
}

/** Whether a panel covers the bottom bar, even if it is no window, as an offer of gear. Its end brings a new check. */
function isBarCovered(): boolean {
  const bar = MainBottomAreaScene.ins;
  return !!bar && panelsOver(bar).some(takesAllTouches);
}

function versionOf(id: string): number {
  return FunctionOnConfigLO.get(id)?.version ?? 1;
}
