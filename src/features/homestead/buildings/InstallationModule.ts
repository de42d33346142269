import { PetModule } from '#features/pet/model/PetModule';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import type { TaskInfos } from '#main/tasks/records';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import type { Privilege, PrivilegeGrant } from '#model/privilege/Privilege';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { InstallationModuleIdx } from '#net/protocol/InstallationModuleIdx';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { FurnaceModule } from '../furnace/FurnaceModule';
import { TimeQueueModule } from '../queues/TimeQueueModule';
import { BuildingState } from './buildingStates';
import { InstallationConfig } from './InstallationConfig';
import { InstallationDataMgr } from './InstallationDataMgr';
import { InstallationLoData } from './InstallationLoData';
import { InstallationMsg } from './InstallationMsg';
import { InstallationResourceModule } from './InstallationResourceModule';
import { InstallationTaskModel } from './InstallationTaskModel';
import type { InstallationVoData } from './InstallationVoData';
import type { AutoRewardPush, BuildingRecord, HomesteadInfo, LevelUpPush, StationChanges } from './records';
import { shownMap } from './shownMap';
import { trace } from './trace';

declare module '#framework/modules/Modules' {
  interface Modules {
    InstallationModule: InstallationModule;
  }
}

/** What the buildings of one resource yield together. */
export interface Output {
  /** The first kind that yields it. */
  baseId: number;
  /** The yield in a minute. */
  totalSpeed: number;
  /** The yield in a second. */
  totalValue: number;
}

/** The homestead ("门派"): its buildings, each with a place on the map from the beginning. */
@MVCRegister('InstallationModule')
export class InstallationModule extends BaseModule {
  declare static readonly ins: InstallationModule;
  static override readonly moduleId = InstallationModuleIdx.MODULE;

  trunkTaskInfos: TaskInfos = {};
  /** Made with the model, or it would miss the events of the login. */
  readonly tasks = InstallationTaskModel.ins;
  /** In the order of their table. */
  private readonly kinds = new Map<number, InstallationLoData>();
  private readonly underConstruction = new Set<InstallationVoData>();
  private readonly nextFinish = new Deadline();

  override onInit({ installationVos = [], taskTaskInfos = {} }: HomesteadInfo = {}): void {
    this.trunkTaskInfos = taskTaskInfos;
    if (this.kinds.size === 0) {
      for (const row of InstallationConfig.getAll()) {
        if (row.levels.length > 0) this.kinds.set(row.id, new InstallationLoData(row));
      }
    }
    for (const slot of this.slots) slot.reset();
    this.underConstruction.clear();
    InstallationDataMgr.ins.clearPetData();
    trace('onEnterGame', installationVos);
    this.updateInstallationVos(installationVos);
  }

  override onEnterGame(): void {
    AttributeMgr.ins.check(AttrSourceType.INSTALLATION, false);
    const models = [this, PetModule.ins, InstallationResourceModule.ins, TimeQueueModule.ins, FurnaceModule.ins];
    keepRedPoints(UiId.INSTALLATION, models, {
      [RedPointId.INSTALLATION]: () => this.slots.some(wantsPlayer),
    });
    this.updateModel(InstallationMsg.INSTALLATION_RECONNECT);
  }

  isOpen(showTips = false): boolean {
    const row = UiSettingLO.get(UiId.INSTALLATION);
    return !!row && ConditionMgr.checkCondition(row.conditionID, showTips);
  }

  // Buildings

  getLoDatas(): InstallationLoData[] {
    return [...this.kinds.values()];
  }

  /** All places, built or not. */
  get slots(): InstallationVoData[] {
    return this.getLoDatas().flatMap((kind) => kind.getChildVos());
  }

  getBaseIdLoData(baseId: number): InstallationLoData | undefined {
    return this.kinds.get(Number(baseId));
  }

  getVoData(id: Id | undefined): InstallationVoData | undefined {
    for (const kind of this.kinds.values()) {
      const slot = kind.getChildVo(id);
      if (slot) return slot;
    }
    return undefined;
  }

  getIndexVoData(baseId: number, index: number): InstallationVoData | undefined {
    return this.getBaseIdLoData(baseId)?.getChildVoToIndex(index);
  }

  /** For kinds of which there is only one building, as the furnace. */
  firstOfType(clientType: string): InstallationVoData | undefined {
    return this.getLoDatas()
      .find(({ baseLo }) => baseLo.clientType === clientType)
      ?.getChildVoToIndex(1);
  }

  /** What stands at a place of the map. */
  getPositionVoData({ position, index }: { position: number; index: number }): InstallationVoData | undefined {
    return this.getLoDatas()
      .find(({ baseLo }) => baseLo.position === position)
      ?.getChildVoToIndex(index);
  }

  // Changes

  updateInstallationVos(records: readonly BuildingRecord[]): void {
    for (const record of records) this.store(record);
    this.awaitFinish();
    this.updateState();
  }

  updateBuy(record: BuildingRecord): void {
    const slot = this.store(record);
    if (!slot) return;
    if (slot.getState() === BuildingState.UNDER_CONSTRUCTION) this.awaitFinish();
    else {
      this.onBuilt(slot);
      InstallationResourceModule.ins.reqShowResource(slot);
    }
    AttributeMgr.ins.check(AttrSourceType.INSTALLATION);
    this.updateState();
  }

  /** An upgrade has begun; the record is the building as it is now, or no more than its ids. */
  levelUp(record: BuildingRecord): void {
    trace('升级建筑', record);
    const slot = this.getIndexVoData(record.baseId, record.index) ?? this.getVoData(record.id);
    if (!slot || !(record.level >= slot.level)) return;
    slot.setInfo({ ...record });
    this.updateState();
  }

  enter(id: Id, stations: StationChanges): void {
    const slot = this.getVoData(id);
    for (const [place, petId] of Object.entries(stations)) slot?.updateEntryPetId(Number(place), petId);
    this.onStationed();
  }

  leave(id: Id, place: number): void {
    this.getVoData(id)?.updateEntryPetId(place);
    this.onStationed();
  }

  furnitureLevelUp(id: Id, furnitureId: number): void {
    this.getVoData(id)?.updateFurnitureLv(furnitureId);
    this.updateModel(InstallationMsg.INSTALLATION_UPDATE_FURNITURE_LEVEL);
  }

  pushPushInstallLevelUp({ installId, level }: LevelUpPush): void {
    const slot = this.getVoData(installId);
    if (!slot) return;
    slot.updateLevel(level);
    this.updatePrivileges();
    shownMap()?.checkOpenSuccessWin();
    AttributeMgr.ins.check(AttrSourceType.INSTALLATION);
    this.updateState();
  }

  pushPushInstallAutoReward({ installationId, autoGatherTime, rewardResults = [] }: AutoRewardPush): void {
    const slot = this.getVoData(installationId);
    if (!slot) return;
    slot.updateAutoGatherTime(autoGatherTime);
    shownMap()?.pushReward(slot, rewardResults);
    this.updateModel(InstallationMsg.INSTALLATION_UPDATE_AUTOGATERTIME);
  }

  updateState(): void {
    this.updateModel(InstallationMsg.INSTALLATION_UPDATE_LEVEL);
  }

  // What the buildings give

  getAttr(): readonly AttrValue[] {
    return this.getLoDatas().flatMap((kind) => kind.totalAttrs());
  }

  getPrivileges(): PrivilegeGrant[] {
    return this.slots.flatMap((slot) => privilegesOf(slot).map((id) => ({ id, endTime: -1 })));
  }

  /** The kind of building that grants it. */
  buildBaseId(privilege: Privilege | undefined): number | undefined {
    return privilege && this.slots.filter((slot) => privilegesOf(slot).includes(privilege.id)).at(-1)?.baseId;
  }

  /** The kinds that yield something already. */
  getHasActivateLoVos(): InstallationLoData[] {
    return this.getLoDatas().filter((kind) => kind.baseLo.isResource && kind.maxLevelVo());
  }

  /** The yield of all kinds together, in a second. */
  totalValue(): number {
    return this.getHasActivateLoVos().reduce((sum, kind) => sum + kind.totalValue(), 0);
  }

  /** One entry for each resource. */
  getshowResInfos(): Output[] {
    const outputs = new Map<string, Output>();
    for (const kind of this.getHasActivateLoVos()) {
      const { type, code } = kind.baseLo.reward ?? {};
      const output = outputs.get(`${type}_${code}`) ?? { baseId: kind.baseId, totalSpeed: 0, totalValue: 0 };
      output.totalSpeed += kind.totalSpeed();
      output.totalValue += kind.totalValue();
      outputs.set(`${type}_${code}`, output);
    }
    return [...outputs.values()];
  }

  private store(record: BuildingRecord): InstallationVoData | undefined {
    const slot = this.getBaseIdLoData(record.baseId)?.pushChildInfo(record);
    if (slot?.getState() === BuildingState.UNDER_CONSTRUCTION) this.underConstruction.add(slot);
    InstallationDataMgr.ins.clearPetData();
    return slot;
  }

  private onStationed(): void {
    InstallationDataMgr.ins.clearPetData();
    this.updateModel(InstallationMsg.INSTALLATION_UPDATE_ENTER_LEAVE);
  }

  private awaitFinish(): void {
    const ends = [...this.underConstruction].map(({ levelUpCdTime }) => levelUpCdTime);
    if (ends.length > 0) this.nextFinish.set(Math.min(...ends), () => this.finishConstructions());
    else this.nextFinish.clear();
  }

  /** Also runs while the player is elsewhere. The map then unveils the building when they come. */
  private finishConstructions(): void {
    for (const slot of this.underConstruction) {
      if (slot.levelUpCdTime > TimerMgr.time) continue;
      this.underConstruction.delete(slot);
      this.onBuilt(slot);
    }
    InstallationResourceModule.ins.reqShowResources();
    this.awaitFinish();
    this.updateState();
  }

  private onBuilt(slot: InstallationVoData): void {
    slot.isBuildFinish = true;
    this.updatePrivileges();
    shownMap()?.checkOpenSuccessWin();
  }

  private updatePrivileges(): void {
    PrivilegeMgr.update(this);
  }
}

const privilegesOf = (slot: InstallationVoData) => (slot.isUnlock() && slot.levelLo.privilegedIds) || [];

function wantsPlayer(slot: InstallationVoData): boolean {
  const state = slot.getState();
  if (state === BuildingState.BUYABLE || state === BuildingState.UPGRADABLE) return true;
  return slot.hasHarvest || slot.isCanEnter();
}
