import { isSameId } from '#framework/isSameId';
import { MainUIMgr } from '#framework/MainUIMgr';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { UiId } from '#framework/UiId';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetSoulModelConfigLO } from '#tables/pet/PetSoulModelConfigLO';
import { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import type { AssistPets, PetRecord } from '../records';
import type { PetVo } from './PetVo';
import { representativeOf, sortPetList } from './petOrder';
import { NO_POSITION, PetLineupPos } from './petTypes';

/** The half of `PetModule` that only answers: who is owned, who stands where, what can be raised, which bonds hold. */
export abstract class PetRoster extends BaseModule {
  /** The records as the server sent them, also those of kinds that the tables don't know. */
  petList: PetRecord[] = [];
  /** The companions by their id as text. */
  readonly petMap = new Map<string, PetVo>();
  battlePetId: Id | null = null;
  /** Occupied positions only. */
  assistPetMap: AssistPets = {};
  /** The kinds ever owned. */
  beforePetList: number[] = [];
  /** The activated bonds. */
  trammels: number[] = [];
  protected historyStages: Record<number, number> = {};

  get isOpen(): boolean {
    return ConditionMgr.checkCondition(PetValueConfigLO.CONDITION_ID);
  }

  isOpenSoul(showTips = false): boolean {
    return ConditionMgr.checkCondition(PetValueConfigLO.SOUL_CONDITION, showTips);
  }

  isOpenBaptize(showTips = false): boolean {
    return MainUIMgr.ins.checkFun(UiId.PET_BAPTIZE, showTips);
  }

  get isFreeRefresh(): boolean {
    return PrivilegeMgr.has(PrivilegeType.SKIP_ADVERTISEMENT);
  }

  // Who is owned

  getPet(petId: Id | null | undefined): PetVo | undefined {
    return this.petMap.get(`${petId}`);
  }

  getPets(): PetVo[] {
    return [...this.petMap.values()];
  }

  get petCount(): number {
    return this.petList.length;
  }

  /** `petList`, sorted in place: the lineup first, then the best. */
  get sortList(): PetRecord[] {
    return this.sorted(this.petList);
  }

  getPetVoByIndex(index: number): PetRecord | undefined {
    return this.sorted([...this.petList])[index];
  }

  getPetByBaseId(kind: number): PetVo | undefined {
    return this.getPet(this.getPetVoByPetBaseId(kind)?.petId);
  }

  getPetVoByPetBaseId(kind: number): PetRecord | undefined {
    return this.petList.find(({ baseId }) => baseId === kind);
  }

  hasPet(kind: number): boolean {
    return !!this.getPetVoByPetBaseId(kind);
  }

  checkPetPastHas(kind: number): boolean {
    return hasId(this.beforePetList, kind);
  }

  hasHistoryPet(kind: number): boolean {
    return this.getHistoryPetStage(kind) !== undefined;
  }

  /** The most stars that the kind has had. */
  getHistoryPetStage(kind: number): number | undefined {
    return this.historyStages[kind];
  }

  get cellNumber(): number {
    return PetValueConfigLO.PET_INIT_CELL;
  }

  get isMax(): boolean {
    return this.unlockEmptyNum === 0;
  }

  get unlockEmptyNum(): number {
    return Math.max(0, this.cellNumber - this.petCount);
  }

  getModelId(kind: number, soulLevel: number): number | undefined {
    const variant = PetSoulModelConfigLO.getMultiOne(['petConfigId', 'soulLevel'], [kind, soulLevel]);
    return (variant ?? PetBaseConfigLO.get(kind))?.model;
  }

  // Who stands where

  getPetByPos(position: number): PetVo | undefined {
    return position === PetLineupPos.MAIN ? this.getPet(this.battlePetId) : this.getAssistPetByPos(position);
  }

  getAssistPetByPos(position: number): PetVo | undefined {
    return this.getPet(this.assistPetMap[position]);
  }

  getAssistPos(petId: Id): number {
    for (const position in this.assistPetMap) if (isSameId(this.assistPetMap[position], petId)) return Number(position);
    return NO_POSITION;
  }

  /** Ascending, open or not. */
  get assistPositions(): number[] {
    return (PetValueConfigLO.PET_ASSIST?.keys ?? []).map(Number).sort((a, b) => a - b);
  }

  /** A position without a condition, as the main one, is open. */
  isPositionOpen(position: number, showTips = false): boolean {
    const condition = PetValueConfigLO.PET_ASSIST?.get(position);
    return !condition || ConditionMgr.checkCondition(condition, showTips);
  }

  get isMaxAssistPet(): boolean {
    return this.assistPositions.every((position) => this.assistPetMap[position]);
  }

  get hasFreePet(): boolean {
    return this.getPets().some((pet) => !pet.isBattle);
  }

  get BattlePetModelUrl(): string {
    return this.getPet(this.battlePetId)?.modelURL ?? '';
  }

  // What can be raised

  canUpStar(pet: PetVo): boolean {
    const needed = pet.stage < pet.maxStar ? pet.stageConfig?.costNum : undefined;
    return needed !== undefined && needed <= this.getFragmentNum(pet);
  }

  getFragmentNum(pet: PetVo): number {
    return pet.baseLO?.baseRewards?.parser?.getTotalNum() ?? 0;
  }

  canWash(pet: PetVo): boolean {
    return pet.isBaptize && !!pet.baptizeLO?.costItems?.isEnough();
  }

  canEat(food: PetVo, eater: PetVo): boolean {
    const isTwin = food !== eater && food.baseId === eater.baseId;
    return isTwin && eater.stage < eater.maxStar && !food.isBattle && !food.vo.lockStatus && !food.isOtherLineup;
  }

  getCanEatPet(pet: PetVo): boolean {
    return pet.stage < pet.soulMaxStar && this.getPets().some((food) => this.canEat(food, pet));
  }

  // Bonds: a kind counts once it has been owned

  findTrammel(pet: PetVo): number | undefined {
    return PetTrammelsConfigLO.getAll().find(({ trammels }) => trammels?.includes(pet.baseId))?.id;
  }

  getTrammelActiveNum(id: number): number {
    return kindsOfBond(id).filter((kind) => this.checkPetPastHas(kind)).length;
  }

  checkTrammel(id: number): boolean {
    return kindsOfBond(id).every((kind) => this.checkPetPastHas(kind));
  }

  isTrammel(id: number): boolean {
    return hasId(this.trammels, id);
  }

  canActivateTrammel(id: number): boolean {
    return !this.isTrammel(id) && this.checkTrammel(id);
  }

  // Attributes

  /** Its attributes, with those of another level in place of its own if they are given. */
  getPetAttr(pet: PetVo, levelAttrs = pet.attrs): AttrValue[] {
    return [...pet.hideAttrs, ...levelAttrs, ...pet.stageAttrs];
  }

  /** One companion of each kind: the one whose attributes count. */
  getAddationPets(): PetVo[] {
    const byKind = new Map<number, [PetVo, ...PetVo[]]>();
    for (const pet of this.petMap.values()) {
      const twins = byKind.get(pet.baseId);
      if (twins) twins.push(pet);
      else byKind.set(pet.baseId, [pet]);
    }
    return [...byKind.values()].map(representativeOf);
  }

  /** The given attributes, raised by the player's privilege for the battle companion. */
  attrExtra(attrs: readonly AttrValue[]): AttrValue[] {
    const extra = Math.max(0, PrivilegeMgr.getValue(PrivilegeType.PET_ATTR_UP_PRE));
    return attrs.map(({ type, value }) => ({ type, value: value + value * extra }));
  }

  /** The attributes of all companions, also of several of one kind. */
  getExceptCommonAttr(): AttrValue[] {
    return [...this.getPets().flatMap((pet) => this.getPetAttr(pet)), ...this.bondAttrs];
  }

  protected get bondAttrs(): AttrValue[] {
    return this.trammels.flatMap((id) => PetTrammelsConfigLO.get(id)?.fixedValues ?? []);
  }

  /** Records of unknown kinds come last. */
  private sorted(records: PetRecord[]): PetRecord[] {
    return records.sort((first, second) => {
      const [a, b] = [this.getPet(first.petId), this.getPet(second.petId)];
      return a && b ? sortPetList(a, b) : Number(!a) - Number(!b);
    });
  }
}

function kindsOfBond(id: number): readonly number[] {
  return PetTrammelsConfigLO.get(id)?.trammels ?? [];
}
