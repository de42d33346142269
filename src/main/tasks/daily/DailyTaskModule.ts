import { DailySettingLO } from '#tables/tasks/DailySettingLO';
import { BannerMsgMgr } from '../banner/BannerMsgMgr';
import type { TaskEventRecord, TaskInfos } from '../records';
import { TaskType } from '../TaskType';
import { ScoreTaskModule } from './ScoreTaskModule';

/** The tasks of the day. A banner is shown for each that is finished. */
export class DailyTaskModule extends ScoreTaskModule {
  readonly rows = DailySettingLO.getAll();

  constructor(taskInfos: TaskInfos) {
    super(TaskType.DAILY.name, taskInfos);
  }

  override onUpdateTaskInfo(record: TaskEventRecord, isNewFinish: boolean): void {
    if (isNewFinish) BannerMsgMgr.show({ taskId: record.eventConfigId });
  }
}
