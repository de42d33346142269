import { HangModule } from '#battle/modes/hang/HangModule';
import { fillBetween } from '#model/claim/milestoneFill';
import type { TableRow } from '#tables/core/TableRow';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { ThousandLotteryConfigLO } from '#tables/lottery/ThousandLotteryConfigLO';

export type Stage = TableRow<typeof ThousandLotteryConfigLO>;

/** This many milestones stand on the bar. */
const SHOWN = 3;

/** The milestones of one activity of the thousand draws: blocks of the main line, one for each round. */
export class ThousandLotteryTaskModel {
  constructor(private readonly activity: { readonly activityId: number }) {}

  taskLos(): readonly Stage[] {
    return ThousandLotteryConfigLO.getMulti(['activityId'], [this.activity.activityId]);
  }

  blockOf({ level }: Stage): TableRow<typeof HangBlocksSettingLO> | undefined {
    return HangBlocksSettingLO.getMultiOne(['level'], [level]);
  }

  /** Whether it has been reached. */
  taskState({ level }: Stage): boolean {
    const cleared = clearedLevel();
    return cleared !== undefined && cleared >= level;
  }

  getTaskName(stage: Stage): string {
    return `通关${this.blockOf(stage)?.lvName ?? ''}`;
  }

  /** The last one that was reached and those after it; before the first, its place is empty. */
  curTaskGroup(): (Stage | undefined)[] {
    const stages = this.taskLos();
    const next = stages.findIndex((stage) => !this.taskState(stage));
    if (next === 0) return [undefined, ...stages.slice(0, SHOWN - 1)];
    const lastGroup = Math.max(0, stages.length - SHOWN);
    const first = next < 0 ? lastGroup : Math.min(next - 1, lastGroup);
    return stages.slice(first, first + SHOWN);
  }

  /** The share of the way from the milestone before it. */
  twoTaskProgress(stage: Stage): number {
    const stages = this.taskLos();
    const from = stages[stages.indexOf(stage) - 1]?.level ?? 0;
    return fillBetween((clearedLevel() ?? 0) - from, [stage.level - from]);
  }
}

function clearedLevel(): number | undefined {
  return HangBlocksSettingLO.get(HangModule.ins.blocksId)?.level;
}
