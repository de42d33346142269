import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchFunds } from '#features/fund/watchFunds';
import { MainUIMgr } from '#framework/MainUIMgr';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { heldFund } from '../predestination';
import { ImmortalPredesinationGiftView } from './ImmortalPredesinationGiftView';
import { ImmortalPredestinationFundView } from './ImmortalPredestinationFundView';
import { ImmortalPredestinationSignView } from './ImmortalPredestinationSignView';
import { ImmortalPredestinationTaskView } from './ImmortalPredestinationTaskView';

/** The fund's own dot stands for its levels and its tasks; here each has a tab, and a dot. */
const LEVELS_RED = 'IMMORTAL_PREDESTINATION_LEVELS';

/** The tab of the levels, with a dot of its own. */
class LevelsTab extends TabData {
  override get redPointName(): string {
    return LEVELS_RED;
  }
}

/** The UI id of the activity that a tab shows. */
const activityOf = ({ uiId }: TabData) =>
  uiId === UiId.IMMORTAL_PREDESTINATION_TASK ? UiId.IMMORTAL_PREDESTINATION_FUND : uiId;

/** A fund, a paid sign-in and gifts as one event. It opens on the first tab that has something to take. */
@component('ImmortalPredestinationWin')
export class ImmortalPredestinationWin extends tabbedWindow(1120) {
  private readonly tabs = [
    new TabData(UiId.IMMORTAL_PREDESTINATION_TASK, ImmortalPredestinationTaskView),
    new TabData(UiId.IMMORTAL_PREDESTINATION_SIGN, ImmortalPredestinationSignView),
    new LevelsTab(UiId.IMMORTAL_PREDESTINATION_FUND, ImmortalPredestinationFundView),
    new TabData(UiId.IMMORTAL_PREDESTINATION_GIFT, ImmortalPredesinationGiftView),
  ];
  private shown: readonly TabData[] = [];

  override regView(): void {
    watchFunds(this, this.onChange);
  }

  override onShow(): void {
    this.lightDots();
    this.showTabs(({ redPointName }) => RedPointMgr.ins.getRedPointVod(redPointName).checkLight());
  }

  private onChange(): void {
    const current = this.comView.getCurTabData();
    const open = this.openTabs();
    this.lightDots();
    if (open.length === 0 || (current && !ActivityModule.ins.getActivityByUiId(activityOf(current)))) this.closeSelf();
    else if (open.length !== this.shown.length || open.some((tab) => !this.shown.includes(tab))) {
      this.showTabs((tab) => tab === current);
    }
  }

  private openTabs(): TabData[] {
    return this.tabs.filter((tab) => MainUIMgr.ins.checkFun(activityOf(tab)));
  }

  private showTabs(isWanted: (tab: TabData) => boolean): void {
    this.shown = this.openTabs();
    this.comView.setData(this.shown, Math.max(0, this.shown.findIndex(isWanted)));
  }

  private lightDots(): void {
    const fund = heldFund();
    RedPointMgr.ins.updateRedPoint(UiId.IMMORTAL_PREDESTINATION_TASK, !!fund?.taskRed());
    RedPointMgr.ins.updateRedPoint(LEVELS_RED, !!fund?.checkIsGetRewardList());
  }
}
