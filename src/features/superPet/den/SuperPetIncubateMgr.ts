import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { Deadline } from '#framework/time/Deadline';
import { BagModule } from '#model/bag/BagModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { SuperPetEgeConfigLO } from '#tables/superPet/SuperPetEgeConfigLO';
import { SuperPetIncubateConfigLO } from '#tables/superPet/SuperPetIncubateConfigLO';
import type { EggRow } from '../model/rows';
import { SuperPetModule } from '../model/SuperPetModule';
import type { DenRecord } from '../records';
import { refuse } from '../refuse';
import { SuperPetRewardQueueMgr } from '../result/SuperPetRewardQueueMgr';
import { SuperPetMsg } from '../SuperPetMsg';
import { SuperPetDenState } from '../superPetTypes';
import { SuperPetIncubateVoData } from './SuperPetIncubateVoData';

/** Starts a den's hatching on the screen; false when it can't be seen. Its end is `finishOneDrawTask`. */
export type DrawHandler = () => boolean;

const EMPTY_DEN: DenRecord = { baseId: 0, endTime: 0 };

const isOwned = (egg: EggRow) => BagModule.ins.getItemNumByBaseID(egg.id) > 0;

/** The dens in which eggs hatch by the server's clock. */
@SingletonM
export class SuperPetIncubateMgr extends Listener {
  declare static readonly ins: SuperPetIncubateMgr;

  private readonly _petIncubateMap = new Map<number, SuperPetIncubateVoData>();
  /** The dens whose hatching is on the screen. */
  private readonly drawTasks = new Set<number>();
  private readonly deadline = new Deadline();

  init(dens: Record<number, DenRecord> = {}): void {
    this._petIncubateMap.clear();
    this.drawTasks.clear();
    for (const [index, record] of Object.entries(dens)) this.store(Number(index), record);
    this.checkIncubateLastFinishTime();
  }

  isUnLock(index: number): boolean {
    return this._petIncubateMap.has(index);
  }

  getIncubateVoById(index: number): SuperPetIncubateVoData | undefined {
    return this._petIncubateMap.get(index);
  }

  getIncubateVos(): SuperPetIncubateVoData[] {
    return [...this._petIncubateMap.values()];
  }

  getIncubateState(index: number): SuperPetDenState {
    const den = this.getIncubateVoById(index);
    if (!den) return SuperPetDenState.UNLOCK;
    if (!den.hasEge) return SuperPetDenState.LOCK_NO_EGG;
    return den.isIncubateFinshed ? SuperPetDenState.LOCK_HAS_EGG_DONE : SuperPetDenState.LOCK_HAS_EGG;
  }

  getUnLockPosCondition(index: number): [description: string, isMet: boolean] | undefined {
    const id = SuperPetIncubateConfigLO.get(index)?.conditionId;
    return id ? [ConditionMgr.conditionDesc(id), ConditionMgr.checkCondition(id)] : undefined;
  }

  getUnLockPosCost(index: number): CostSO | undefined {
    return SuperPetIncubateConfigLO.get(index)?.costItemList?.item1st;
  }

  /** A den with neither a price nor a condition is not the player's to open. */
  canUnLockPos(index: number, showTips = true): boolean {
    const cost = this.getUnLockPosCost(index);
    const conditionId = SuperPetIncubateConfigLO.get(index)?.conditionId;
    if (this.isUnLock(index) || (!cost && !conditionId)) return false;
    if (cost && !cost.isEnough(showTips)) return false;
    return ConditionMgr.checkCondition(conditionId) || refuse('开启条件不满足', showTips);
  }

  /** All eggs: the owned ones first, then the better. */
  getIncubateDenList(): EggRow[] {
    const qualityOf = (egg: EggRow) => ItemConfigLO.get(egg.id)?.quality ?? 0;
    return [...SuperPetEgeConfigLO.getAll()].sort(
      (a, b) => Number(isOwned(b)) - Number(isOwned(a)) || qualityOf(b) - qualityOf(a),
    );
  }

  updateOpenIncubate(index: number): void {
    this.change(index, EMPTY_DEN, SuperPetMsg.OPEN_INCUBATE);
  }

  updateIncubateVo(index: number, { info }: { info?: DenRecord }): void {
    if (info) this.change(index, info, SuperPetMsg.INCUBATE);
  }

  updateIncubateSpeedUp(index: number, { incubateInfo }: { incubateInfo: DenRecord }): void {
    this.change(index, incubateInfo, SuperPetMsg.INCUBATE_SPEED_UP);
  }

  /** The rewards were written before: their pets are owned, and wait in the queue. */
  updateDrawIncubateVo(index: number, rewards: readonly RewardRecord[] | null, handler?: DrawHandler): void {
    if (!rewards || !this.isUnLock(index)) return;
    this.change(index, EMPTY_DEN, SuperPetMsg.INCUBATE_FINISH);
    if (rewards.some(({ contents }) => contents) && handler?.()) this.drawTasks.add(index);
    else SuperPetRewardQueueMgr.ins.show();
  }

  isDrawing(index: number): boolean {
    return this.drawTasks.has(index);
  }

  finishOneDrawTask(index: number): void {
    if (this.drawTasks.delete(index)) SuperPetRewardQueueMgr.ins.show();
  }

  /** Called when the dens can't be seen any more: the pets come without their hatching. */
  immeFinishAllDrawTasks(): void {
    for (const index of this.drawTasks) this.finishOneDrawTask(index);
  }

  /** There is an egg in the bag, whether a den is free or not. */
  updateCanIncubateRed(): boolean {
    return SuperPetEgeConfigLO.getAll().some(isOwned);
  }

  updateFinishRed(): boolean {
    return this.getIncubateVos().some((den) => den.isIncubateFinshed);
  }

  updateCanUnLockRed(): boolean {
    return SuperPetIncubateConfigLO.getAll().some(({ id }) => this.canUnLockPos(id, false));
  }

  updateIncubateRed(): boolean {
    const isOn =
      SuperPetModule.ins.isOpen() &&
      (this.updateCanIncubateRed() || this.updateFinishRed() || this.updateCanUnLockRed());
    RedPointMgr.ins.updateRedPoint(RedPointId.SUPER_PET_INCUBATE, isOn);
    return isOn;
  }

  private store(index: number, record: DenRecord): void {
    this._petIncubateMap.set(index, SuperPetIncubateVoData.createVo(record, index));
  }

  private change(index: number, record: DenRecord, event: SuperPetMsg): void {
    this.store(index, record);
    this.announce(event);
  }

  private announce(event: SuperPetMsg): void {
    this.checkIncubateLastFinishTime();
    SuperPetModule.ins.updateRed();
    this.updateModel(event);
  }

  /** Waits for the next egg that hatches. */
  private checkIncubateLastFinishTime(): void {
    this.deadline.clear();
    const ends = this.getIncubateVos().flatMap((den) => (den.hasEge && !den.isIncubateFinshed ? den.endTime : []));
    if (ends.length === 0) return;
    this.deadline.set(Math.min(...ends), () => this.announce(SuperPetMsg.INCUBATE_FINISH));
  }
}
