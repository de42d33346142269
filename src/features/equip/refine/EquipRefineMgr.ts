import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiId } from '#framework/UiId';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import type { CostSOs } from '#model/reward/CostSOs';
import { EquipRefineStageConfigLO } from '#tables/gear/EquipRefineStageConfigLO';
import { EquipTrammelsLvConfigLO } from '#tables/gear/EquipTrammelsLvConfigLO';
import { EquipModule } from '../EquipModule';
import type { RefineResult } from '../records';
import { EquipRefineMsg } from './EquipRefineMsg';

export enum RefineState {
  LEVEL_UP = 1,
  STAGE_UP = 2,
  STAGE_LIMIT = 3,
}

export enum TrammelState {
  BEHIND_PREDECESSOR = 1,
  ACTIVE = 2,
  CAN_ACTIVATE = 3,
  STAGE_TOO_LOW = 4,
}

/** Refine strengthens the slots of gear: each has a level, all share a stage, and the stage opens trammels. */
@SingletonM
export class EquipRefineMgr extends Listener {
  declare static readonly ins: EquipRefineMgr;

  /** False, because refining is closed: it adds no attribute and lights no red point. */
  get isRefineUnlock(): boolean {
    return false;
  }

  get stage(): number {
    return EquipModule.ins.info?.stage ?? 0;
  }

  /** The id of the highest active trammel. */
  get trammelsLevel(): number {
    return EquipModule.ins.info?.trammelsLevel ?? 0;
  }

  typeLevel(type: number): number {
    return EquipModule.ins.equipStageMap.get(type) ?? 0;
  }

  get curStageLo() {
    return EquipRefineStageConfigLO.get(this.stage);
  }

  get isStageLimit(): boolean {
    return !EquipRefineStageConfigLO.get(this.stage + 1);
  }

  /** What trammels, stage and levels give. */
  refineAttrCommon(): AttrValue[] {
    const attrs: AttrValue[] = [];
    let trammel = EquipTrammelsLvConfigLO.get(this.trammelsLevel);
    while (trammel) {
      attrs.push(...(trammel.fixedValues ?? []));
      trammel = trammel.preId ? EquipTrammelsLvConfigLO.get(trammel.preId) : undefined;
    }
    const ofLevels = this.levels().flatMap((level) => this.levelAttrs(level));
    return [...attrs, ...(this.curStageLo?.fixedValues ?? []), ...ofLevels];
  }

  /** What a slot of that level gives in the present stage; the first level gives nothing. */
  levelAttrs(level: number): AttrValue[] {
    const perLevel = level > 1 ? this.curStageLo?.fixedValue2 : undefined;
    return (perLevel ?? []).map(({ type, value }) => ({ type, value: value * (level - 1) }));
  }

  get refineState(): RefineState {
    const maxLevel = this.curStageLo?.maxLevel ?? 0;
    if (this.levels().some((level) => level < maxLevel)) return RefineState.LEVEL_UP;
    return this.isStageLimit ? RefineState.STAGE_LIMIT : RefineState.STAGE_UP;
  }

  /** The price of the next step; a stage without a row has none. */
  get refineCosts(): CostSOs | undefined {
    const state = this.refineState;
    if (state === RefineState.STAGE_LIMIT) return undefined;
    return state === RefineState.LEVEL_UP ? this.curStageLo?.levelCosts : this.curStageLo?.costs;
  }

  trammelState(id: number): TrammelState {
    const row = EquipTrammelsLvConfigLO.get(id);
    if (this.trammelsLevel >= id) return TrammelState.ACTIVE;
    if (!row || row.preId > this.trammelsLevel) return TrammelState.BEHIND_PREDECESSOR;
    return this.stage >= row.stageLimit ? TrammelState.CAN_ACTIVATE : TrammelState.STAGE_TOO_LOW;
  }

  get refineRed(): boolean {
    return this.refineCosts?.isEnough() ?? false;
  }

  /** Whether a trammel can be activated: only the next one counts. */
  get trammelsRed(): boolean {
    const states = EquipTrammelsLvConfigLO.getAll().map(({ id }) => this.trammelState(id));
    return states.find((state) => state >= TrammelState.CAN_ACTIVATE) === TrammelState.CAN_ACTIVATE;
  }

  get redPoint(): boolean {
    return this.isRefineUnlock && (this.refineRed || this.trammelsRed);
  }

  refineTotalRed(): void {
    if (this.isRefineUnlock) RedPointMgr.ins.updateRedPoint(RedPointId.EQUIP_REFINE, this.redPoint);
  }

  /** Called at every entry into the game. */
  awaitOpening(): void {
    if (this.isRefineUnlock) this.onOpened();
    else ConditionMgr.regViewFunByUiSettingId(UiId.EQUIP_REFINE, this, this.onOpened);
  }

  reqRefineLevelStage({ stage, slotInfos }: RefineResult, isLevel: boolean): void {
    const { info, equipStageMap } = EquipModule.ins;
    if (info) info.stage = stage;
    for (const { equipType, level } of Object.values(slotInfos ?? {})) equipStageMap.set(equipType, level);
    this.announce(isLevel ? EquipRefineMsg.EQUIP_REFINE_UPGRAD : EquipRefineMsg.EQUIP_REFINE_SATGE);
  }

  updateTraUpLevel(level: number): void {
    const { info } = EquipModule.ins;
    if (info) info.trammelsLevel = level;
    this.announce(EquipRefineMsg.EQUIP_REFINE_TRAMMEL);
  }

  private onOpened(): void {
    if (!this.isRefineUnlock) return;
    EquipModule.ins.checkFight(false);
    followOwned(this, this.refineTotalRed);
    this.refineTotalRed();
  }

  private levels(): number[] {
    return EquipModule.ins.equipTypeLose.map(({ equipType }) => this.typeLevel(equipType));
  }

  private announce(event: EquipRefineMsg): void {
    EquipModule.ins.checkFight();
    this.refineTotalRed();
    this.updateModel(event);
  }
}
