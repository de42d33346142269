import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import type { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { SuperPetModule } from '../model/SuperPetModule';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetMsg } from '../SuperPetMsg';
import { SuperPetSelectMode } from '../superPetTypes';

/** Sealing: for a price a passive skill leaves its pet and becomes a book. */
@SingletonM
export class SuperPetSealMgr extends Listener {
  declare static readonly ins: SuperPetSealMgr;

  private _selectId: Id | undefined;
  private _selectIndex: number | undefined;

  get selectVo(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getPetVoById(this._selectId);
  }

  get selectSkillVo(): SuperPetSkillVoData | undefined {
    return this._selectIndex === undefined ? undefined : this.selectVo?.getSkillVoByPosId(this._selectIndex);
  }

  setSelectId(petId: Id): void {
    this._selectId = petId;
    this.setSelectIndex(undefined);
  }

  setSelectIndex(slot: number | undefined): void {
    this._selectIndex = slot;
    this.updateModel(SuperPetMsg.SELECT_PETID_SEAL);
  }

  /** Drops the choice of a pet and its skill. */
  clearData(): void {
    this._selectId = this._selectIndex = undefined;
  }

  /** What was sealed can't be chosen any more, even if the reply was lost. Another choice stays. */
  dropSealed(): void {
    if (!this.selectSkillVo?.hasSkill) this._selectIndex = undefined;
    if (!this.selectVo?.getPassiveSkillVos(true).length) this.clearData();
  }

  getSealPetVo(): SuperPetVoData[] {
    return SuperPetModule.ins.getPetsBySelectMode(SuperPetSelectMode.SEAL, undefined, true);
  }

  getSealCost(skill: SuperPetSkillVoData | undefined): CostSO | undefined {
    return skill?.skillLevelLo?.costItems;
  }

  isCanSeal(skill: SuperPetSkillVoData, showTips = true): boolean {
    return this.getSealCost(skill)?.isEnough(showTips) ?? false;
  }

  /** The book is among the rewards, which were written before. The fight power stays: a pet in battle isn't offered. */
  updateSkillBookSeal(petId: Id, slot: number, rewards: RewardRecord[] | null): void {
    const pet = SuperPetModule.ins.getPetVoById(petId);
    if (!pet || !rewards?.length) return;
    pet.updateVoSkill(slot);
    RewardListScene.openTips(rewards);
    this.dropSealed();
    this.updateRed();
    this.updateModel(SuperPetMsg.SKILL_BOOK_SEAL);
  }

  /** A sealing lights the point; later changes can only put it out. */
  checkRed(): void {
    if (RedPointMgr.ins.getRedPointVod(RedPointId.SUPER_PET_SEAL).state) this.updateRed();
  }

  private updateRed(): void {
    const skills = this.getSealPetVo().flatMap((pet) => pet.getPassiveSkillVos(true));
    RedPointMgr.ins.updateRedPoint(
      RedPointId.SUPER_PET_SEAL,
      skills.some((skill) => this.isCanSeal(skill, false)),
    );
  }
}
