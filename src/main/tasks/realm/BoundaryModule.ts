import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { BoundaryModuleIdx } from '#net/protocol/BoundaryModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { BoundaryTaskConfigLO } from '#tables/tasks/BoundaryTaskConfigLO';
import { GuideMgr } from '../../guides/GuideMgr';
import type { TaskId, TaskInfos } from '../records';
import { TaskModule } from '../TaskModule';
import { TaskMsg } from '../TaskMsg';
import { BoundaryMsg } from './BoundaryMsg';
import { BoundaryTaskModel } from './BoundaryTaskModel';
import type { BoundaryInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    BoundaryModule: BoundaryModule;
  }
}

export type BoundaryRow = TableRow<typeof BoundaryConfigLO>;

/** The player's realm. When its tasks are done the player can rise to the next, whose attributes replace the old. */
@MVCRegister('BoundaryModule')
export class BoundaryModule extends BaseModule {
  declare static readonly ins: BoundaryModule;
  static override readonly moduleId = BoundaryModuleIdx.MODULE;

  current = 0;
  readonly taskModel = new BoundaryTaskModel();
  private tempAttr: readonly AttrValue[] | undefined;

  get taskInfos(): TaskInfos {
    return this.taskModel.taskInfos;
  }

  get preBoundaryConfig(): BoundaryRow | null {
    return BoundaryConfigLO.get(this.current - 1) ?? null;
  }

  get currentBoundaryConfig(): BoundaryRow | null {
    return BoundaryConfigLO.get(this.current) ?? null;
  }

  /** Null when the player is in the highest realm. */
  get nextBoundaryConfig(): BoundaryRow | null {
    return BoundaryConfigLO.get(this.current + 1) ?? null;
  }

  get isFinish(): boolean {
    return Object.values(this.taskInfos).every((info) => info.finish);
  }

  override onInit(info?: BoundaryInfo): void {
    this.current = info?.current ?? 0;
    this.taskModel.init(info?.taskInfos ?? {});
    this.tempAttr = undefined;
  }

  override onEnterGame(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_EXP_CHANGE, this.checkRed);
    // Checked at every change, as the next realm's tasks may arrive after the reply that raises the realm.
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.checkRed);
    this.checkRed();
  }

  override onExitGame(): void {
    this.taskModel.onExitGame();
  }

  canPromote(): boolean {
    return this.isFinish;
  }

  /** Whether every reward has been drawn. */
  drawALLReward(): boolean {
    return Object.values(this.taskInfos).every((info) => info.draw);
  }

  getTaskProgress(taskId: TaskId): number {
    const row = BoundaryTaskConfigLO.get(taskId);
    return row ? this.taskModel.getTaskProgress(taskId, row.taskEventId) : 0;
  }

  /** Called when the server has given the rewards of these tasks. */
  upTasksVo(taskIds: readonly string[]): void {
    for (const id of taskIds) this.taskModel.onDrawTask(id);
    this.checkRed();
    GuideMgr.ins.upDis();
    this.updateModel(BoundaryMsg.BOUNDARY_TASK_REWARD);
  }

  /** Called when the server has raised the player's realm. */
  upBoundary(): void {
    this.current++;
    this.checkRed();
    this.checkBoundaryAttr();
    this.updateModel(BoundaryMsg.BOUNDARY_UPGRADE);
  }

  checkRed(): boolean {
    const hasReward = Object.values(this.taskInfos).some((info) => info.finish && !info.draw);
    const isLit = !!this.nextBoundaryConfig && (hasReward || this.canPromote());
    RedPointMgr.ins.updateRedPoint(RedPointId.BOUNDARY, isLit);
    return isLit;
  }

  /** The bonuses of the realm. They are kept until `checkBoundaryAttr`. */
  getAttr(): readonly AttrValue[] {
    this.tempAttr ??= this.getAttrByBoundary(this.current);
    return this.tempAttr;
  }

  getAttrByBoundary(realm: number): readonly AttrValue[] {
    return BoundaryConfigLO.get(realm)?.fixedValues ?? [];
  }

  checkBoundaryAttr(): void {
    this.tempAttr = undefined;
    AttributeMgr.ins.check(AttrSourceType.BOUNDARY);
  }
}
