import { component } from '#engine/scene/ClassRegistry';
import { TaskRow } from '#model/claim/TaskRow';
import { CBaseWin } from '#ui/base/CBaseWin';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import type { FundParser } from '../FundParser';
import { fundTaskRow } from '../fundTaskRow';
import { fundOfActivity } from '../heldFunds';
import { watchFunds } from '../watchFunds';

const FundTaskWinH = bind(CBaseWin, { titleTF: title('任务'), taskList: list(() => TaskRow, { h: 760 }) });

/** The window of its fund goes too. */
const leave = () => WindowMgr.closeAllByType();

/** The tasks that pay a fund's points. It goes with its fund. */
@component('FundTaskWin', 'SummerFundTaskWin')
export class FundTaskWin extends FundTaskWinH {
  private activityId = 0;

  override regView(): void {
    watchFunds(this, this.redraw);
  }

  override onRefresh({ activityId }: FundParser): void {
    this.activityId = activityId;
    this.redraw();
    this.taskList.scrollTo(0);
  }

  private redraw(): void {
    const fund = fundOfActivity(this.activityId);
    if (fund) this.taskList.array = fund.taskSortLos.map((task) => fundTaskRow(fund, task, leave));
    else this.closeSelf();
  }
}
