import { component } from '#engine/scene/ClassRegistry';
import type { FundTask } from '#features/fund/FundParser';
import { fundTaskRow } from '#features/fund/fundTaskRow';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { nextMidnight } from '#framework/time/midnights';
import { TaskRow } from '#model/claim/TaskRow';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { heldFund } from '../predestination';
import { ImmortalPredestinationWin } from './ImmortalPredestinationWin';
import { PassBar } from './PassBar';
import { PredestinationTab } from './PredestinationTab';

const TaskViewH = bind(PredestinationTab, { taskList: list(() => TaskRow), passBar: view(() => PassBar) });

function canBeDone({ taskId }: FundTask): boolean {
  const uiId = TaskEventConfigLO.get(taskId)?.openFun?.data;
  return !uiId || MainUIMgr.ins.checkFun(uiId);
}

/** Today's tasks of the fund. */
@component('ImmortalPredestinationTaskView')
export class ImmortalPredestinationTaskView extends TaskViewH {
  protected override fill(): void {
    const fund = heldFund();
    if (!fund) return;
    const close = () => ImmortalPredestinationWin.closeUI();
    const midnight = nextMidnight();
    this.banner.show({
      title: '寻仙访道',
      slogan: `第${StringUtil.getChineseNum(Math.max(1, fund.getOpenDay()))}天`,
      color: 'teal',
      emblem: 'heron',
      endTime: midnight,
      onEnd: () => (midnight === fund.endTime ? close() : this.fill()),
    });
    this.taskList.array = fund.taskSortLos.filter(canBeDone).map((task) => ({
      ...fundTaskRow(fund, task, close),
      text: TaskEventConfigLO.get(task.taskId)?.description ?? '',
    }));
    this.passBar.showFund(fund, `已完成：${fund.finishNum}/${fund.taskLos.length}`);
  }

  protected override scrollToStart(): void {
    this.taskList.scrollTo(0);
  }
}
