import { DungeonData } from '#features/petDungeon/DungeonData';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { CurrencyMsg } from '#model/wallet/CurrencyMsg';
import { SuperPetModuleIdx as Idx } from '#net/protocol/SuperPetModuleIdx';
import { SuperPetQualityConfigLO } from '#tables/superPet/SuperPetQualityConfigLO';
import { SuperPetSkillSlotConfigLO } from '#tables/superPet/SuperPetSkillSlotConfigLO';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import { SuperPetIncubateMgr } from '../den/SuperPetIncubateMgr';
import { SuperPetLearnMgr } from '../develop/SuperPetLearnMgr';
import { SuperPetSealMgr } from '../develop/SuperPetSealMgr';
import { SuperPetSwallowMgr } from '../develop/SuperPetSwallowMgr';
import { SuperPetHandBookMgr } from '../handbook/SuperPetHandBookMgr';
import type { SuperPetLoginData, SuperPetRecord } from '../records';
import { SuperPetRewardQueueMgr } from '../result/SuperPetRewardQueueMgr';
import { SuperPetMsg } from '../SuperPetMsg';
import { SuperPetSelectMode } from '../superPetTypes';
import type { QualityRow } from './rows';
import { ifOwned, SuperPetVoData } from './SuperPetVoData';

declare module '#framework/modules/Modules' {
  interface Modules {
    SuperPetModule: SuperPetModule;
  }
}

const HATCH_SOURCE = `${Idx.MODULE}-${Idx.DRAW_INCUBATE}`;
/** The first slot that can be bought. Those before it come with the pet, or never. */
const FIRST_SOLD_SLOT = 4;

/** The player's spirit pets, and what the one in battle and the handbook add to the fight power. */
@MVCRegister('SuperPetModule')
export class SuperPetModule extends BaseModule {
  declare static readonly ins: SuperPetModule;
  static override readonly moduleId = Idx.MODULE;

  private readonly _petALLMap = new Map<string, SuperPetVoData>();
  private _defaultVo: SuperPetVoData | undefined;

  /** A pet that is still there keeps its object: open windows hold it. */
  override onInit({ pets, petInfo }: SuperPetLoginData = {}): void {
    const ids = new Set(pets?.map(({ id }) => `${id}`));
    for (const id of this._petALLMap.keys()) if (!ids.has(id)) this.recoverPetVo(id);
    for (const record of pets ?? []) this.addOnePetVo(record, true);
    SuperPetIncubateMgr.ins.init(petInfo?.incubateMap);
    SuperPetHandBookMgr.ins.init(petInfo);
    SuperPetSwallowMgr.ins.init();
    SuperPetRewardQueueMgr.ins.init();
    SuperPetLearnMgr.ins.init(petInfo?.skillBooks);
    SuperPetSealMgr.ins.dropSealed();
    this.updateModel(SuperPetMsg.RELOADED);
  }

  override onEnterGame(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.updateRed);
    this.regViewFun(CurrencyMgr.ins, CurrencyMsg.WALL_CHANGE, this.updateRed);
    // Levels open dens.
    followLevel(this, this.updateRed);
    if (!this.isOpen()) ConditionMgr.regViewFunByConId(SuperPetValueConfigLO.CONDITION_ID, this, this.checkChanges);
    this.updateRed();
  }

  isOpen(): boolean {
    return ConditionMgr.checkCondition(SuperPetValueConfigLO.CONDITION_ID);
  }

  getPetVoById(id: Id | undefined): SuperPetVoData | undefined {
    return this._petALLMap.get(`${id}`);
  }

  getPetVosByBaseId(baseId: number): SuperPetVoData[] {
    return this.getListVosSort(this.getAllPets().filter((pet) => pet.baseId === baseId));
  }

  skillBookNum(baseId: number): number {
    return SuperPetLearnMgr.ins.getSkillBookVo(baseId)?.bookNum ?? 0;
  }

  /** The pets in the order in which they came, unless sorted. */
  getAllPets(isSorted = false): SuperPetVoData[] {
    const pets = [...this._petALLMap.values()];
    return isSorted ? this.getListVosSort(pets) : pets;
  }

  /** Sorts in place. */
  getListVosSort(pets: SuperPetVoData[]): SuperPetVoData[] {
    return pets.sort(voSort);
  }

  getPetsBySelectMode(mode: SuperPetSelectMode, reference?: SuperPetVoData, isSorted = false): SuperPetVoData[] {
    return this.getAllPets(isSorted).filter((pet) => isOffered(pet, mode, reference));
  }

  getCurBattleVo(): SuperPetVoData | undefined {
    return this.getAllPets().find((pet) => pet.battle);
  }

  /** The first of the best quality; it stays the default as long as it is owned. */
  getDefaultVo(): SuperPetVoData | undefined {
    this._defaultVo = ifOwned(this._defaultVo) ?? this.getAllPets().sort((a, b) => b.quality - a.quality)[0];
    return this._defaultVo;
  }

  /** The pet that a view shows: this one while it is owned, else the one in battle, else the default. */
  getShownVo(id?: Id): SuperPetVoData | undefined {
    return this.getPetVoById(id) ?? this.getCurBattleVo() ?? this.getDefaultVo();
  }

  petIsBattle(baseId: number): boolean {
    return this.getCurBattleVo()?.baseId === baseId;
  }

  addOnePetVo(record: SuperPetRecord, isFromLogin = false): SuperPetVoData {
    const pet = this.getPetVoById(record.id) ?? SuperPetVoData.createVo(record);
    pet.updateVo(record);
    this._petALLMap.set(`${record.id}`, pet);
    if (!isFromLogin) SuperPetHandBookMgr.ins.updateHandData(record);
    return pet;
  }

  recoverPetVo(id: Id): void {
    this.getPetVoById(id)?.recover();
    this._petALLMap.delete(`${id}`);
  }

  /** The lowest quality that allows a skill of this level. */
  getSkillPreQuality(level: number): QualityRow | undefined {
    const qualities = SuperPetQualityConfigLO.getAll();
    return qualities.find(({ skillLevelLimit }) => skillLevelLimit >= level) ?? qualities.at(-1);
  }

  getUnLockSkillPosTips(slot: number): string {
    const cost = priceOfSlot(slot);
    return cost ? `是否花费${cost.parser?.getName() ?? ''}x${cost.amount}解锁该技能格子?` : '';
  }

  isCanUnLockSkillPos(slot: number, showTips = true): boolean {
    return priceOfSlot(slot)?.isEnough(showTips) ?? false;
  }

  updateBattle(petId: Id, battle: boolean): void {
    const pet = this.getPetVoById(petId);
    if (!pet) return;
    this.getCurBattleVo()?.setBattleState(false);
    pet.setBattleState(battle);
    SuperPetSwallowMgr.ins.setTargetVo(pet);
    this.updateModel(SuperPetMsg.BATTLE);
    this.checkChanges();
  }

  updateOpenPetSkillSlot(petId: Id, slot: number): void {
    const pet = this.getPetVoById(petId);
    if (!pet) return;
    pet.unLockSkillSlot(slot);
    this.updateModel(SuperPetMsg.SKILL_SLOT_UNLOCK);
    this.updateRed();
  }

  writeReward({ type, code, amount, source, contents }: RewardRecord): void {
    if (type === RewardType.SUPER_PET_SKILL.name) {
      SuperPetLearnMgr.ins.addOneSkillBookVo(code, amount);
      this.updateModel(SuperPetMsg.GET_SKILL_BOOK);
    } else if (type === RewardType.SUPER_PET.name) {
      SuperPetRewardQueueMgr.ins.push(this.addOnePetVo(contents));
      // A hatched pet waits for the hammer.
      if (source === HATCH_SOURCE) return;
      SuperPetRewardQueueMgr.ins.show();
      this.updateModel(SuperPetMsg.GET_SUPER_PET);
    }
  }

  /** The reply of a learn uses its book up itself. */
  writeCost(): void {}

  getAttr(): AttrValue[] {
    if (!this.isOpen()) return [];
    return [...(this.getCurBattleVo()?.getAllAttrs() ?? []), ...SuperPetHandBookMgr.ins.getAttrs()];
  }

  /** Called after whatever can change the fight power. */
  checkChanges(): void {
    AttributeMgr.ins.check(AttrSourceType.SUPER_PET, true);
    this.updateRed();
  }

  /** A slot of the pet in battle can be bought, or was bought and is empty. */
  updateSkillRed(): boolean {
    const pet = this.getCurBattleVo();
    if (!pet) return false;
    return SuperPetSkillSlotConfigLO.getAll().some(({ id, costItemList }) => {
      const slot = pet.getSkillVoByPosId(id);
      return !!costItemList && (slot ? !slot.hasSkill : this.isCanUnLockSkillPos(id, false));
    });
  }

  /** Sets the entry's red point, and those of the dens and the handbook. */
  updateRed(): void {
    const reasons = [
      SuperPetIncubateMgr.ins.updateIncubateRed(),
      SuperPetHandBookMgr.ins.updateHandBookRed(),
      this.isOpen() && this.updateSkillRed(),
    ];
    RedPointMgr.ins.updateRedPoint(RedPointId.SUPER_PET, reasons.includes(true));
    SuperPetSealMgr.ins.checkRed();
  }
}

function priceOfSlot(slot: number) {
  return slot < FIRST_SOLD_SLOT ? undefined : SuperPetSkillSlotConfigLO.get(slot)?.costItemList;
}

function voSort(a: SuperPetVoData, b: SuperPetVoData): number {
  const byBattle = Number(b.battle) - Number(a.battle);
  return byBattle || b.quality - a.quality || b.level - a.level || b.initIntelligence - a.initIntelligence;
}

function isOffered(pet: SuperPetVoData, mode: SuperPetSelectMode, reference: SuperPetVoData | undefined): boolean {
  switch (mode) {
    case SuperPetSelectMode.SAME:
      return pet.curIntelligenceLo === reference?.curIntelligenceLo;
    case SuperPetSelectMode.SWALLOW:
      return !DungeonData.ins.hasPet(pet);
    case SuperPetSelectMode.SEAL:
      return !DungeonData.ins.hasPet(pet) && !pet.battle && pet.getPassiveSkillVos(true).length > 0;
    default:
      return true;
  }
}
