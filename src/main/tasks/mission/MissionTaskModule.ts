import type { TableRow } from '#tables/core/TableRow';
import { MissionTaskConfigLO } from '#tables/tasks/MissionTaskConfigLO';
import { GuideTriggerMgr } from '../../guides/GuideTriggerMgr';
import { PlotScene } from '../../guides/plot/PlotScene';
import type { TaskEventRecord, TaskInfos } from '../records';
import { TaskBaseModel } from '../TaskBaseModel';
import { TaskType } from '../TaskType';
import type { MissionInfo } from './records';
import { tellAfterBattles } from './tellAfterBattles';

export type MissionTaskRow = TableRow<typeof MissionTaskConfigLO>;

/** The tasks of the running mission. The story goes on with each finished task. */
export class MissionTaskModule extends TaskBaseModel {
  constructor(private info: MissionInfo | undefined) {
    super(TaskType.MISSION.name);
  }

  /** Holds the records of the info itself, so that the events update those. */
  get taskInfos(): TaskInfos {
    return Object.fromEntries(this.info?.taskVoList?.map((entry) => [entry.taskId, entry]) ?? []);
  }

  get isAllFinish(): boolean {
    return this.info?.taskVoList?.every((entry) => entry.finish) ?? true;
  }

  init(info: MissionInfo): void {
    this.info = info;
  }

  override onUpdateTaskInfo(record: TaskEventRecord, isNewFinish: boolean): void {
    const row = isNewFinish && MissionTaskConfigLO.get(record.moduleConfigId);
    if (row) tellAfterBattles(() => void this.tellOn(row));
  }

  override onExitGame(): void {
    this.info = undefined;
  }

  private async tellOn(finished: MissionTaskRow): Promise<void> {
    await PlotScene.openUI(finished.completeStory);
    const open = Object.entries(this.taskInfos).filter(([, entry]) => !entry.finish);
    const [next] = open.flatMap(([id]) => MissionTaskConfigLO.get(id) ?? []);
    await PlotScene.openUI(next?.IncompleteStory);
    if (finished.completeGuideId) GuideTriggerMgr.ins.check(finished.completeGuideId);
  }
}
