import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { ActivityModule } from '#features/activity/ActivityModule';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { daysSince } from '#framework/time/midnights';
import type { TableRow } from '#tables/core/TableRow';
import { HeroTrialConfigLO } from '#tables/loulan/HeroTrialConfigLO';

export type HeroStage = TableRow<typeof HeroTrialConfigLO>;

export interface HeroTrialContent {
  /** The stages that have been passed. */
  drawIds?: Id[];
}

/** Heroes to be beaten once each. Every day of the activity opens some of them. */
export class HeroTrialParser extends BaseActivityParser<HeroTrialContent> {
  configLos(): readonly HeroStage[] {
    return HeroTrialConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  /** The present day by the calendar: the day on which it has started is the first. */
  override getOpenDay(): number {
    return daysSince(this.startTime) + 1;
  }

  isOpenAttack(stage: HeroStage | undefined): boolean {
    return !!stage && this.getOpenDay() >= stage.days;
  }

  checkIsPass(stageId: Id): boolean {
    return hasId(this.content.drawIds, stageId);
  }

  /** The first that can be fought; else the last that is open, or the first of all. */
  defaultStage(): HeroStage | undefined {
    const stages = this.configLos();
    const open = stages.filter((stage) => this.isOpenAttack(stage));
    return open.find(({ id }) => !this.checkIsPass(id)) ?? open.at(-1) ?? stages[0];
  }

  override battleDataBackHandler({ battleInitInfo }: { battleInitInfo?: BattleInitInfo }, [stageId]: [Id]): void {
    if (!battleInitInfo) return;
    BattleRoomMgr.ins.enter(battleInitInfo, (isWin, _verdict, isUnjudged) => {
      if (!isWin || isUnjudged) return;
      this.content.drawIds = withIds(this.content.drawIds, stageId);
      ActivityModule.ins.notifyActivityAttackBack();
    });
  }
}
