import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrSums } from '#model/attribute/AttrValue';
import { CalculateUtils } from '#model/attribute/CalculateUtils';
import type { TableRow } from '#tables/core/TableRow';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { BoundaryTaskConfigLO } from '#tables/tasks/BoundaryTaskConfigLO';
import { TaskState } from '../TaskState';
import { BoundaryModule } from './BoundaryModule';
import { BoundaryNetCmd } from './BoundaryNetCmd';

export type BoundaryTaskRow = TableRow<typeof BoundaryTaskConfigLO>;

/** Checks for the views of the realm, before they show or send something. */
@SingletonM
export class BoundaryHelper {
  declare static readonly ins: BoundaryHelper;

  /** The picture before a player's name: their title, or without one the badge of their realm. */
  static getTitlePath(titleId: number | null | undefined, realm?: number | null): string {
    if (titleId && titleId > 0) return TitleConfigLO.get(titleId)?.url ?? '';
    return (realm && BoundaryConfigLO.get(realm)?.icon) || '';
  }

  getNeedTask(): readonly BoundaryTaskRow[] {
    return BoundaryTaskConfigLO.getMulti(['boundaryId'], [BoundaryModule.ins.current]);
  }

  getCanReceiveTaskIds(): string[] {
    const { taskModel } = BoundaryModule.ins;
    return this.getNeedTask()
      .filter(({ id }) => taskModel.getTaskState(id) === TaskState.FINISH)
      .map(({ id }) => String(id));
  }

  /** Raises the player's realm, or tells them what is missing. */
  boundaryUpgrade(onRisen?: () => void): void {
    if (this.getCanReceiveTaskIds().length > 0) App.tips.toast('请先领取任务奖励');
    else if (BoundaryModule.ins.canPromote()) BoundaryNetCmd.ins.boundaryUpgrade(onRisen);
    else App.tips.toast('请先完成任务');
  }

  /** The player's total attributes, as they would be in another realm. */
  getTotalsIn(realm: number): AttrSums {
    const sources = AttributeMgr.ins.exceptTypeAttrs(AttrSourceType.BOUNDARY);
    const totals = AttributeMgr.ins.mergeFixedValue({}, [
      ...sources.flat(),
      ...BoundaryModule.ins.getAttrByBoundary(realm),
    ]);
    CalculateUtils.calculateAttrValue(totals);
    return totals;
  }
}
