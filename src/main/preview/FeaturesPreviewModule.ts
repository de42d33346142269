import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { FeaturesPreviewModuleIdx } from '#net/protocol/FeaturesPreviewModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { FeaturesPreviewConfigLO } from '#tables/main/FeaturesPreviewConfigLO';
import { TaskModule } from '../tasks/TaskModule';
import { TaskMsg } from '../tasks/TaskMsg';
import { FeaturesPreviewMsg } from './FeaturesPreviewMsg';
import { PreviewState } from './PreviewState';
import type { FeaturesPreviewVo } from './records';

export type PreviewRow = TableRow<typeof FeaturesPreviewConfigLO>;

const DISPLAY_ORDER = [PreviewState.DRAWABLE, PreviewState.LOCKED, PreviewState.DRAWN];

/** The features that open later, and which of their gifts the player has drawn. */
@MVCRegister('FeaturesPreviewModule')
export class FeaturesPreviewModule extends BaseModule {
  declare static readonly ins: FeaturesPreviewModule;

  private drawIds = new Set<number>();

  constructor() {
    super(FeaturesPreviewModuleIdx.MODULE);
  }

  override onInit(vo?: FeaturesPreviewVo): void {
    this.drawIds = new Set(vo?.drawIds);
  }

  override onEnterGame(): void {
    followLevel(this, this.redPoint);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_STEP, this.redPoint);
    this.redPoint();
  }

  override onZeroHour(): void {
    this.redPoint();
    this.updateModel(FeaturesPreviewMsg.FEATURES_PREVIEW_ZERO);
  }

  previewLos(): readonly PreviewRow[] {
    return FeaturesPreviewConfigLO.getAll();
  }

  /** Rows that can be drawn come first, then locked ones, then drawn ones, each by id. */
  previewList(): PreviewRow[] {
    const rank = (row: PreviewRow) => DISPLAY_ORDER.indexOf(this.drawState(row.id));
    return [...this.previewLos()].sort((a, b) => rank(a) - rank(b) || a.id - b.id);
  }

  isUnlock(conditionId: string | undefined): boolean {
    return !conditionId || ConditionMgr.checkCondition(conditionId);
  }

  drawState(id: number): PreviewState {
    if (this.drawIds.has(id)) return PreviewState.DRAWN;
    return this.isUnlock(FeaturesPreviewConfigLO.get(id)?.conditionId) ? PreviewState.DRAWABLE : PreviewState.LOCKED;
  }

  isShow(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.FEATURES_PREVIEW) && !this.isDrawOut();
  }

  isDrawOut(): boolean {
    return this.previewLos().every((row) => this.drawIds.has(row.id));
  }

  updateDrawIds(id: number): void {
    this.drawIds.add(id);
    this.redPoint();
    this.updateModel(FeaturesPreviewMsg.FEATURES_PREVIEW_UPDATE);
  }

  redPoint(): void {
    const isLit = this.isShow() && this.previewLos().some((row) => this.drawState(row.id) === PreviewState.DRAWABLE);
    RedPointMgr.ins.updateRedPoint(RedPointId.FEATURES_PREVIEW, isLit);
  }
}

declare module '#framework/modules/Modules' {
  interface Modules {
    FeaturesPreviewModule: FeaturesPreviewModule;
  }
}
