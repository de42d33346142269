import { hasId } from '#framework/tally';
import { BannerMsgMgr } from '#main/tasks/banner/BannerMsgMgr';
import type { TaskEventRecord, TaskId, TaskInfos } from '#main/tasks/records';
import { TaskBaseModel } from '#main/tasks/TaskBaseModel';
import { TaskState } from '#main/tasks/TaskState';
import { TaskType } from '#main/tasks/TaskType';
import type { TableRow } from '#tables/core/TableRow';
import { RebornPalaceBaseConfigLO } from '#tables/rebornPalace/RebornPalaceBaseConfigLO';
import { RebornPalaceCostConditionConfigLO } from '#tables/rebornPalace/RebornPalaceCostConditionConfigLO';
import type { RebornPalaceParser } from './RebornPalaceParser';

export type PalaceLayer = TableRow<typeof RebornPalaceCostConditionConfigLO>;

/** The layers of one palace. They go by the amount alone; the task events only raise the banner. */
export class RebornPalaceTaskModel extends TaskBaseModel {
  constructor(private readonly parser: RebornPalaceParser) {
    super(TaskType.REBORN_PALACE.name);
  }

  get taskInfos(): TaskInfos {
    const { content } = this.parser;
    content.tasks ??= {};
    return content.tasks;
  }

  get baseLO() {
    return RebornPalaceBaseConfigLO.get(this.parser.activityId);
  }

  get round(): number {
    return this.parser.content.round ?? 0;
  }

  /** The layers from the ground up. */
  get tasksDatas(): readonly PalaceLayer[] {
    return RebornPalaceCostConditionConfigLO.getMulti(['baseId'], [this.parser.activityId]);
  }

  /** What has been spent in this round. */
  getTaskPro(): number {
    return this.parser.content.amount ?? 0;
  }

  getState({ id, costAmount }: PalaceLayer): TaskState {
    if (this.hasDraw(id)) return TaskState.END;
    return this.getTaskPro() >= costAmount ? TaskState.FINISH : TaskState.IN_PROGRESS;
  }

  hasReward(): boolean {
    return this.tasksDatas.some((layer) => this.getState(layer) === TaskState.FINISH);
  }

  override hasDraw(layerId: TaskId): boolean {
    return hasId(this.parser.content.draws, layerId);
  }

  override checkOwnerVo({ moduleConfigId }: TaskEventRecord): boolean {
    return this.tasksDatas.some(({ id }) => id === Number(moduleConfigId));
  }

  override onUpdateTaskInfo({ eventConfigId }: TaskEventRecord, isNewFinish: boolean): void {
    if (isNewFinish) BannerMsgMgr.show({ taskId: eventConfigId });
  }
}
