import type { Id } from '#framework/requests/Commands';
import type { TaskInfos } from '#main/tasks/records';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { BaseActivityParser } from '../BaseActivityParser';
import { ActivityTaskModel } from './ActivityTaskModel';

export interface ActivityTasks {
  tasks?: TaskInfos;
}

interface DrawnTasks {
  rewardResults: RewardRecord[];
  /** The whole new content. */
  additional: ActivityTasks;
}

/** An activity that is a list of tasks. Other features show one as their task tab. */
export class ActivityTaskParser extends BaseActivityParser<ActivityTasks> {
  readonly model = this.createModel();

  /** Open until the server stops the activity, whatever the clock says. */
  override isOpen(): boolean {
    const setting = this.uisettingLo;
    return !!setting && ConditionMgr.checkCondition(setting.conditionID) && this.isRunning();
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && this.model.hasReward());
  }

  override updateAcitivityDraw({ rewardResults, additional }: DrawnTasks): void {
    RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
    this.updateActivityInfo(additional);
  }

  override updateTaskRewardVo(taskId: Id): void {
    this.model.onDrawTaskReward(taskId);
    this.upDateRed();
  }

  override disposeObj(): void {
    super.disposeObj();
    this.model.dispose();
  }

  protected createModel(): ActivityTaskModel {
    return new ActivityTaskModel(this);
  }
}
