import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import { SuperPetHandBookMgr } from '../handbook/SuperPetHandBookMgr';
import { SuperPetModule } from '../model/SuperPetModule';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { NO_SLOT, type SkillRecord, type SuperPetRecord, type SwallowContent } from '../records';
import { refuse } from '../refuse';
import { SuperPetSuccessGetSkillScene } from '../result/SuperPetSuccessGetSkillScene';
import { SuperPetSuccessScene } from '../result/SuperPetSuccessScene';
import { SuperPetMsg } from '../SuperPetMsg';
import {
  SuperPetGetSkillType,
  SuperPetSkillChangeType,
  SuperPetSuccessState,
  SuperPetSwallowResult,
} from '../superPetTypes';
import { SuperPetDevelopSkillChangeScene } from './view/SuperPetDevelopSkillChangeScene';

/** The result of a devouring, from its reply until the player has seen it and placed its skill. */
export interface SwallowOutcome {
  pet: SuperPetVoData;
  /** Kept back until the effect has played. */
  newRecord?: SuperPetRecord | undefined;
  newSkillVo: SkillRecord | undefined;
  isUpActive: boolean;
  isAddPassive: boolean;
  /** The player has to choose the slot that the skill replaces, or give it up. */
  needsSlot: boolean;
}

/** Devouring: the target gains aptitude from the source, which is used up, and perhaps one of its skills. */
@SingletonM
export class SuperPetSwallowMgr extends Listener {
  declare static readonly ins: SuperPetSwallowMgr;
  static readonly SWALLOW_STATE_KEY = 'SUPER_PET_SWALLOW_STATE';

  outcome: SwallowOutcome | undefined;
  /** A view is there to play the effect, and calls `settle` after it. */
  hasStage = false;
  private sourceId: Id | undefined;
  private targetId: Id | undefined;
  private appointedSlot = NO_SLOT;

  /** Finds a skill that still waits. The saved flag is not enough: the reply that sets it may have been lost. */
  init(): void {
    const pet = SuperPetModule.ins.getAllPets().find((each) => this.isWaiting(each));
    const newSkillVo = pet?.swallowSkill ?? undefined;
    this.outcome = pet && { pet, newSkillVo, isUpActive: false, isAddPassive: false, needsSlot: true };
    if (!pet) return;
    this.clearSelection();
    this.targetId = pet.id;
  }

  get sourceVo(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getPetVoById(this.sourceId);
  }

  get targetVo(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getPetVoById(this.targetId);
  }

  /** The skill of the source that the player pays to get. */
  get appointSkillVo(): SuperPetSkillVoData | undefined {
    return this.appointedSlot === NO_SLOT ? undefined : this.sourceVo?.getSkillVoByPosId(this.appointedSlot);
  }

  setSourceVo(pet: SuperPetVoData | undefined): void {
    if (pet !== this.sourceVo) this.appointedSlot = NO_SLOT;
    this.sourceId = pet?.id;
    this.updateModel(SuperPetMsg.SWALLOW_SELECT_UPDATE);
  }

  setTargetVo(pet: SuperPetVoData | undefined): void {
    this.targetId = pet?.id;
    this.updateModel(SuperPetMsg.SWALLOW_SELECT_UPDATE);
  }

  /** Naming the appointed skill again takes the appointment back. */
  setAppointSkillVo({ posId }: SuperPetSkillVoData): void {
    this.appointedSlot = posId === this.appointedSlot ? NO_SLOT : posId;
    this.updateModel(SuperPetMsg.SWALLOW_SELECT_SKILL);
  }

  clearSelection(): void {
    this.sourceId = this.targetId = undefined;
    this.appointedSlot = NO_SLOT;
  }

  canSwallow(): boolean {
    const { sourceVo, targetVo, appointSkillVo } = this;
    if (!sourceVo || !targetVo) return refuse('素材缺失，无法吞噬');
    if (sourceVo.battle) return refuse('不能吞噬出战宠物');
    if (sourceVo === targetVo) return refuse('不能选择同一只宠物');
    // A skill that both have may rise by it, up to its limit, and so may the active one.
    const skills = [...sourceVo.getPassiveSkillVos(true), targetVo.getActiveSkillVo()];
    const canGain = skills.some(({ skillId }) => !targetVo.isSkillLevelLimitBySkillId(skillId));
    if (targetVo.isLimitIntelligence() && !canGain) return refuse('灵宠资质已满，也没有新技能可获得');
    if (!appointSkillVo) return true;
    if (!SuperPetValueConfigLO.SWALLOW_COST?.isEnough(true)) return false;
    return (appointSkillVo.hasSkill && appointSkillVo.isPassive) || refuse('指定的技能不是被动技能');
  }

  updateSwallow(petId: Id, otherPetId: Id, { pet: newRecord, skill }: SwallowContent): void {
    const pet = SuperPetModule.ins.getPetVoById(petId);
    if (!pet) return;
    SuperPetModule.ins.recoverPetVo(otherPetId);
    this.setSourceVo(undefined);
    this.appointedSlot = NO_SLOT;
    const isAddPassive = resultOf(pet, skill) === SuperPetSwallowResult.HAS_FREE;
    const needsSlot = !!newRecord.swallowSkill && !isAddPassive;
    const isUpActive = pet.activeSkillLevel !== newRecord.activeSkillLevel;
    const newSkillVo = skill ?? newRecord.swallowSkill ?? undefined;
    this.outcome = { pet, newRecord, newSkillVo, isUpActive, isAddPassive, needsSlot };
    this.setSwallowState(needsSlot);
    if (this.hasStage) this.updateModel(SuperPetMsg.SWALLOW);
    else this.settle();
  }

  /** Gives the pet the record that was kept back, and shows what it has gained. Once for each devouring. */
  settle(): void {
    const { outcome } = this;
    if (!outcome?.newRecord) return;
    outcome.pet.updateVo(outcome.newRecord);
    SuperPetHandBookMgr.ins.updateHandData(outcome.newRecord);
    outcome.newRecord = undefined;
    SuperPetModule.ins.checkChanges();
    this.updateModel(SuperPetMsg.SWALLOW_REFRESH);
    if (this.checkNeedPopReplaceScene()) return;
    const { newSkillVo: getSkillVo, isAddPassive } = outcome;
    SuperPetSuccessGetSkillScene.openUI({ type: SuperPetGetSkillType.SWALLOW, getSkillVo, isAddPassive });
    this.clearTempData();
  }

  /** Asks for the slot of a skill that waits; false when none does. */
  checkNeedPopReplaceScene(): boolean {
    const { pet: petVo, newSkillVo: resultSkillVo, needsSlot } = this.outcome ?? {};
    if (!petVo || !resultSkillVo || !needsSlot) return false;
    SuperPetDevelopSkillChangeScene.openUI({ type: SuperPetSkillChangeType.SWALLOW, petVo, resultSkillVo });
    return true;
  }

  updateSwallowConfirm(petId: Id, slot: number, record: SuperPetRecord): void {
    const petVo = SuperPetModule.ins.getPetVoById(petId);
    if (!petVo) return;
    const replaceSkillVo = petVo.getSkillVoByPosId(slot);
    petVo.updateVo(record);
    if (slot !== NO_SLOT && this.outcome) {
      const data = { ...this.outcome, replaceSkillVo };
      SuperPetSuccessScene.openUI({ state: SuperPetSuccessState.SWALLOW, petVo, data });
    }
    this.clearTempData();
    SuperPetModule.ins.checkChanges();
    this.updateModel(SuperPetMsg.SWALLOW_CONFIRM, slot);
  }

  private clearTempData(): void {
    this.outcome = undefined;
    this.setSwallowState(false);
    this.updateModel(SuperPetMsg.SWALLOW_REFRESH);
  }

  private isWaiting(pet: SuperPetVoData): boolean {
    const skillId = pet.swallowSkill?.skillId;
    return !!skillId && (this.getSwallowState() || !pet.getSkillVoBySkillId(skillId));
  }

  private getSwallowState(): boolean {
    return !!ClientDataModule.ins.getValue(SuperPetSwallowMgr.SWALLOW_STATE_KEY);
  }

  private setSwallowState(needsSlot: boolean): void {
    ClientDataModule.ins.setValue(SuperPetSwallowMgr.SWALLOW_STATE_KEY, needsSlot);
  }
}

/** `pet` is as it was before. */
function resultOf(pet: SuperPetVoData, gained: SwallowContent['skill']): SuperPetSwallowResult {
  if (!gained?.skillId) return SuperPetSwallowResult.NO_PASSIVE_CHANGE;
  if (pet.getFreeSkillPosCount() > 0) return SuperPetSwallowResult.HAS_FREE;
  return pet.isSkillLevelLimitBySkillId(gained.skillId)
    ? SuperPetSwallowResult.NO_FREE_LIMIT
    : SuperPetSwallowResult.NO_FREE_NOT_LIMIT;
}
