import { watchActivities } from '#features/activity/watchActivities';
import type { Follower } from '#framework/core/Listener';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { IntegralModule } from '#model/wallet/IntegralModule';
import { IntegralMsg } from '#model/wallet/IntegralMsg';
import { FundModule } from './FundModule';
import { FundMsg } from './FundMsg';

/** For a view's `regView`: calls its method after all that can change a fund's levels, tasks or points. */
export function watchFunds(view: Follower, redraw: () => void): void {
  watchActivities(view, redraw);
  view.regViewFun(FundModule.ins, Object.values(FundMsg), redraw);
  view.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, redraw);
  view.regViewFun(IntegralModule.ins, IntegralMsg.INTEGER_CHANGE, redraw);
}
