import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CalculateUtils } from '#model/attribute/CalculateUtils';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import type { CostSOs } from '#model/reward/CostSOs';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { EquipmentModuleIdx } from '#net/protocol/EquipmentModuleIdx';
import { EquipmentSlotConfigLO } from '#tables/gear/EquipmentSlotConfigLO';
import { EquipmentValueConfigLO as Values } from '#tables/gear/EquipmentValueConfigLO';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { EquipmentMsg } from './EquipmentMsg';
import { EquipmentNetCmd } from './EquipmentNetCmd';
import { EquipmentRefineMgr } from './EquipmentRefineMgr';
import { type EquipmentOperation, EquipmentState } from './EquipmentState';
import { EquipmentSuitMgr } from './EquipmentSuitMgr';
import { EquipmentVoData } from './EquipmentVoData';
import { EquipmentHandBookMgr } from './handbook/EquipmentHandBookMgr';
import type { EquipmentInfo, SoulRecord } from './records';
import { ALL_QUALITIES } from './soulLists';

declare module '#framework/modules/Modules' {
  interface Modules {
    EquipmentModule: EquipmentModule;
  }
}

const WASH_VO_KEY = 'EQUIPMENT_WASH_VO_ID';

/** The player's artifact souls: twelve slots with a refine level each, a bag, and the kinds ever obtained. */
@MVCRegister('EquipmentModule')
export class EquipmentModule extends BaseModule {
  declare static readonly ins: EquipmentModule;
  static override readonly moduleId = EquipmentModuleIdx.MODULE;

  /** What is worn, by slot type. */
  readonly equipmentTypeMap = new Map<string, EquipmentVoData>();
  /** Gained since the bag was last seen. */
  readonly newEquipment = new Set<Id>();
  /** While their scene is open, the locks of a wash stay for the next. */
  keepsWashLocks = false;
  historyEquipIds = new Set<number>();
  activeEquip = new Set<number>();
  private readonly _equipmentAllMap = new Map<string, EquipmentVoData>();
  private readonly bag = new Set<EquipmentVoData>();
  /** The refine level of each slot. */
  private readonly equipemntRefineMap = new Map<string, number>();
  /** How many expansions of the bag were bought. */
  private _openSlotId = 0;

  override onInit(info?: EquipmentInfo): void {
    this.onExitGame();
    this.historyEquipIds = new Set(info?.historyEquipBaseIds);
    this.activeEquip = new Set(info?.activeEquip);
    this._openSlotId = info?.openSlotId ?? 0;
    for (const [key, { type, refineLevel, equipmentInfo }] of Object.entries(info?.slotInfos ?? {})) {
      if (equipmentInfo) this.equipmentTypeMap.set(key, this.enter(equipmentInfo));
      this.equipemntRefineMap.set(type, refineLevel);
    }
    for (const record of info?.curEquipInfos ?? []) this.bag.add(this.enter(record));
    this.updateModel(EquipmentMsg.EQUIPMENT_GET_CHANGE);
  }

  override onEnterGame(): void {
    const { ins: book } = EquipmentHandBookMgr;
    keepRedPoints(UiId.EQUIPMENT, [this], {
      [RedPointId.EQUIPMENT_HANDBOOK]: () => book.handBookIsCanOneKeActivate,
      [UiId.EQUIPMENT_COMPS_HANDBOOK]: () => book.hasWaiting({ ofSuits: false }),
      [UiId.EQUIPMENT_SUIT_HANDBOOK]: () => book.hasWaiting({ ofSuits: true }),
      [RedPointId.EQUIPMENT_REFINE]: () => EquipmentRefineMgr.ins.canFastRefine,
    });
    ConditionMgr.regViewFunByUiSettingId(UiId.EQUIPMENT, this, this.onOpened);
    if (!ClientDataModule.ins.check(WASH_VO_KEY)) ClientDataModule.ins.setValue(WASH_VO_KEY, -1);
  }

  override onExitGame(): void {
    for (const soul of this._equipmentAllMap.values()) soul.recover();
    for (const each of [
      this._equipmentAllMap,
      this.bag,
      this.equipmentTypeMap,
      this.equipemntRefineMap,
      this.newEquipment,
    ])
      each.clear();
  }

  getEquipmentVo(id: Id): EquipmentVoData | undefined {
    return this._equipmentAllMap.get(`${id}`);
  }

  /** All souls, worn or not, in the order in which they came. */
  get hasEquipmentMap(): EquipmentVoData[] {
    return [...this._equipmentAllMap.values()];
  }

  equipmentTypeVo(type: string): EquipmentVoData | undefined {
    return this.equipmentTypeMap.get(type);
  }

  equipmentSlotLevel(type: string): number {
    return this.equipemntRefineMap.get(type) ?? 0;
  }

  /** The souls of the bag, or, for a wash, all that can be washed, worn ones, too. */
  getFilterEquipment(quality = ALL_QUALITIES, isForWash = false): EquipmentVoData[] {
    const souls = isForWash
      ? this.hasEquipmentMap.filter((soul) => soul.quality >= Values.WASH_QUALITY)
      : [...this.bag];
    return quality === ALL_QUALITIES ? souls : souls.filter((soul) => soul.quality === quality);
  }

  /** How many souls the bag holds at most. */
  get curSlotNum(): number {
    return Values.EQUIP_BACKPACK_VOLUME + this._openSlotId * Values.EQUIP_BACKPACK_ADD_NUM;
  }

  get isCanAddSlot(): boolean {
    return !!EquipmentSlotConfigLO.get(this._openSlotId + 1);
  }

  get addSlotCost(): CostSOs | undefined {
    return EquipmentSlotConfigLO.get(this._openSlotId)?.costs;
  }

  getDecomRewards(ids: readonly Id[]): RewardRecord[] {
    const rewards = ids.flatMap((id) => this.getEquipmentVo(id)?.qualityLo?.decomposeReward?.list ?? []);
    return RewardModel.ins.mergeReward(rewards);
  }

  /** Nothing while the function is closed. */
  getAttr(): AttrValue[] | undefined {
    return ConditionMgr.checkConditionByUiId(UiId.EQUIPMENT) ? this.attrsWith() : undefined;
  }

  /** What the worn souls and their suits give, with a candidate in place of the soul in its slot. */
  attrsWith(candidate?: EquipmentVoData): AttrValue[] {
    const slots = new Map(this.equipmentTypeMap);
    if (candidate) slots.set(candidate.type, candidate);
    const worn = [...slots.values()];
    return [...worn.flatMap((soul) => soul.equipmentSelfAttrs()), ...EquipmentSuitMgr.ins.activeSuitAttrs(worn)];
  }

  /** The fight power of the souls alone. */
  get nowFight(): number {
    return CalculateUtils.calculateAttrValue(AttributeMgr.ins.mergeFixedValue({}, this.getAttr() ?? []));
  }

  /** A soul whose wash result waits keeps its locks. */
  resetLockIndexes(): void {
    for (const soul of this._equipmentAllMap.values()) if (!soul.hasWaitingWash) soul.resetLockIndexes();
  }

  clearNewMap(): void {
    this.newEquipment.clear();
  }

  /** A soul that finds the bag full stays out of it, and out of the handbook. */
  writeReward({ type, contents }: RewardRecord): void {
    if (type !== RewardType.EQUIPMENT.name || !contents?.id) return;
    const soul = this.enter(contents);
    if (this.bag.size < this.curSlotNum) {
      this.bag.add(soul);
      this.newEquipment.add(soul.id);
      this.historyEquipIds.add(soul.configId);
    }
    this.updateModel(EquipmentMsg.EQUIPMENT_GET_CHANGE);
  }

  /** Nothing is paid with souls: they leave by the reply to their decomposition. */
  writeCost(): void {}

  /** The one way in which views send requests. */
  setOperate(...operation: EquipmentOperation): void {
    const net = EquipmentNetCmd.ins;
    const [kind, first, second] = operation;
    if (kind === EquipmentState.WEAR) net.wearEquip(first);
    else if (kind === EquipmentState.STRENGTHEN) net.refineLevelOne(first);
    else if (kind === EquipmentState.ALLSTRENGTHEN) net.refineLevel();
    else if (kind === EquipmentState.DECOMPOSE) net.decomposeEquip(first);
    else if (kind === EquipmentState.WASH) net.washNew(first, second);
    else if (kind === EquipmentState.WASH_SAVE) net.saveWash(first, second);
    else if (kind === EquipmentState.ACTIVEHANDBOOK) net.active(first);
    else net.locked(first, second);
  }

  /** What was worn goes into the bag, also when that is full. */
  wearOrReplaceHandler(id: Id): void {
    const soul = this.getEquipmentVo(id);
    if (!soul) return;
    const before = this.equipmentTypeVo(soul.type);
    if (before) this.bag.add(before);
    this.bag.delete(soul);
    soul.isDecom = false;
    this.equipmentTypeMap.set(soul.type, soul);
    this.announceStrength(EquipmentMsg.EQUIPMENT_WEAR_CHANGE, id);
  }

  strengthenHandler(type: string): void {
    this.equipemntRefineMap.set(type, this.equipmentSlotLevel(type) + 1);
    this.announceStrength(EquipmentMsg.EQUIPMENT_REFINE_CHANGE, this.equipmentTypeVo(type)?.id);
  }

  /** A level of 0 says nothing about its slot. */
  allStrengthenHandler(slotInfos: EquipmentInfo['slotInfos'] = {}): void {
    for (const [key, { type, refineLevel, equipmentInfo }] of Object.entries(slotInfos)) {
      if (equipmentInfo) this.equipmentTypeVo(key)?.setEquipmentInfo(equipmentInfo);
      if (refineLevel) this.equipemntRefineMap.set(type, refineLevel);
    }
    this.announceStrength(EquipmentMsg.EQUIPMENT_REFINE_CHANGE);
  }

  decomposeEquipmentHandler(ids: readonly Id[]): void {
    for (const id of ids) {
      const soul = this.getEquipmentVo(id);
      if (soul) this.bag.delete(soul);
      this._equipmentAllMap.delete(`${id}`);
    }
    this.updateModel(EquipmentMsg.EQUIPMENT_DECOMPOSE_CHANGE);
  }

  washEquipmentHandler(id: Id, record: SoulRecord): void {
    this.getEquipmentVo(id)?.setEquipmentInfo(record);
    this.updateModel(EquipmentMsg.EQUIPMENT_WASH_CHANGE);
  }

  /** For a soul in the bag the player is shown what the new entries would do once it is worn. */
  washSaveEquipmentHandler(id: Id, save: boolean): void {
    const soul = this.getEquipmentVo(id);
    if (!soul) return;
    const before = soul.totalFight;
    soul.washFinshed(save);
    if (!this.keepsWashLocks) soul.resetLockIndexes();
    const after = soul.totalFight;
    if (soul.isWear) AttributeMgr.ins.check(AttrSourceType.EQUIPMENT, true);
    else if (Math.abs(after - before) > 0) FightChangeScene.showEffectWin(after, after - before);
    this.updateModel(EquipmentMsg.EQUIPMENT_WASH_SAVE);
  }

  activeHandBook(baseIds: readonly number[]): void {
    for (const baseId of baseIds) this.activeEquip.add(baseId);
    this.updateModel(EquipmentMsg.EQUIPMENT_HANDBOOK_ACTIVE);
  }

  lockedHandler(id: Id, isLocked: boolean): void {
    this.getEquipmentVo(id)?.setSuoState(isLocked);
    this.updateModel(EquipmentMsg.EQUIPMENT_LOCK_CHANGE);
  }

  openSlotHandler(): void {
    this._openSlotId++;
    this.updateModel(EquipmentMsg.EQUIPMENT_BAGPACK_CHANGE);
  }

  private onOpened(): void {
    AttributeMgr.ins.check(AttrSourceType.EQUIPMENT, false);
  }

  private enter(record: SoulRecord): EquipmentVoData {
    const soul = EquipmentVoData.get(record);
    this._equipmentAllMap.set(`${soul.id}`, soul);
    return soul;
  }

  private announceStrength(event: EquipmentMsg, id?: Id): void {
    AttributeMgr.ins.check(AttrSourceType.EQUIPMENT, true);
    this.updateModel(event, id);
  }
}
