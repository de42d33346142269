import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryMsg } from '#main/tasks/realm/BoundaryMsg';
import { followLevel } from '#model/followLevel';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { FundModuleIdx } from '#net/protocol/FundModuleIdx';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { FundTaskConfigLO } from '#tables/fund/FundTaskConfigLO';
import { FundMsg } from './FundMsg';
import type { FundLevel, FundParser } from './FundParser';
import { FundTaskState } from './FundTaskState';
import { fundOfActivity, fundOfBase, heldFunds } from './heldFunds';
import { LevelState } from './LevelState';
import type { DrawnLevels, FundTaskDrawn } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    FundModule: FundModule;
  }
}

/** Hands replies and pushes to the funds, each of which is an activity with a `FundParser`. */
@MVCRegister('FundModule')
export class FundModule extends BaseModule {
  declare static readonly ins: FundModule;
  static override readonly moduleId = FundModuleIdx.MODULE;

  /** After the models that the levels' conditions read. */
  override initPriority = -1;

  override onInit(): void {
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.updateRegistRedPoint);
    this.regViewFun(BoundaryModule.ins, BoundaryMsg.BOUNDARY_UPGRADE, this.updateRegistRedPoint);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityMain, this.updateRegistRedPoint);
    followLevel(this, this.updateRegistRedPoint);
  }

  override onEnterGame(): void {
    this.updateRegistRedPoint();
  }

  override onZeroHour(): void {
    this.updateRegistRedPoint();
    this.updateModel(FundMsg.ZERO_FRESH);
  }

  /** The funds whose function is open to the player. */
  get fundList(): FundParser[] {
    return heldFunds().filter(({ clientType }) => isFunctionOpen(clientType));
  }

  checkState(level: FundLevel, isCharge = false): LevelState {
    return fundOfBase(level.baseId)?.checkState(level, isCharge) ?? LevelState.UNREACHED;
  }

  /** The fund has been bought. */
  updateState(baseId: number): void {
    const fund = fundOfBase(baseId);
    if (fund) fund.content.chargeStatus = true;
    fund?.upDateRed();
    this.updateModel(FundMsg.BUY_FUND);
  }

  updateReward({ frees = [], charges = [] }: DrawnLevels, baseId: number): void {
    const fund = fundOfBase(baseId);
    if (fund) {
      const { content } = fund;
      content.frees = (content.frees ?? []).concat(frees ?? []);
      content.charges = (content.charges ?? []).concat(charges ?? []);
      fund.upDateRed();
      if (!fund.checkIsOpen()) this.openSuccessors(fund);
    }
    this.updateModel(FundMsg.GET_REWARD);
  }

  /** Without a task, all that were finished have been drawn. */
  updateTaskState(activityId: number, taskId: number | null): void {
    const fund = fundOfActivity(activityId);
    for (const { id } of fund?.taskLos ?? []) {
      const isDrawn = taskId === null ? fund?.getTaskState(id) === FundTaskState.FINISHED : id === taskId;
      if (isDrawn) fund?.model.onDrawTaskReward(id);
    }
    this.updateModel(FundMsg.GET_TASK_REWARD);
  }

  /** The server has paid a task by itself. */
  updateAutoReward({ taskId }: FundTaskDrawn): void {
    const task = FundTaskConfigLO.get(taskId);
    if (task) fundOfBase(task.baseId)?.model.onDrawTaskReward(task.id);
  }

  updateRegistRedPoint(): void {
    for (const fund of heldFunds()) fund.upDateRed();
  }

  private openSuccessors({ activityId }: FundParser): void {
    const successors = FundBaseConfigLO.getMulti(['preActivityId'], [activityId]);
    for (const { id } of successors) fundOfBase(id)?.upDateRed();
    if (successors.length > 0) this.updateModel(FundMsg.NEXT_FUND);
  }
}
