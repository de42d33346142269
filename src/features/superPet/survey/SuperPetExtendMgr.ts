import { DungeonData } from '#features/petDungeon/DungeonData';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { SuperPetLevelConfigLO } from '#tables/superPet/SuperPetLevelConfigLO';
import { SuperPetModule } from '../model/SuperPetModule';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import type { SuperPetRecord } from '../records';
import { refuse } from '../refuse';
import { SuperPetSuccessScene } from '../result/SuperPetSuccessScene';
import { SuperPetMsg } from '../SuperPetMsg';
import { SuperPetExtendSelectType, SuperPetSuccessState } from '../superPetTypes';
import { SuperPetUpgradeMgr } from './SuperPetUpgradeMgr';

/** Inheriting: one pet, the source, is used up and passes a share of its experience to the target. */
@SingletonM
export class SuperPetExtendMgr extends Listener {
  declare static readonly ins: SuperPetExtendMgr;

  private sourceId: Id | undefined;
  private targetId: Id | undefined;

  get sourceVo(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getPetVoById(this.sourceId);
  }

  get targetVo(): SuperPetVoData | undefined {
    return SuperPetModule.ins.getPetVoById(this.targetId);
  }

  setSourceVo(pet: SuperPetVoData | undefined): void {
    this.sourceId = pet?.id;
    this.updateModel(SuperPetMsg.EXTEND_SELECT_UPDATE);
  }

  setTargetVo(pet: SuperPetVoData | undefined): void {
    this.targetId = pet?.id;
    this.updateModel(SuperPetMsg.EXTEND_SELECT_UPDATE);
  }

  clearSelection(): void {
    this.sourceId = this.targetId = undefined;
  }

  checkIsCanExtend(showTips = false): boolean {
    const { sourceVo, targetVo } = this;
    if (!sourceVo || !targetVo) return refuse('缺少素材，不能继承', showTips);
    if (sourceVo === targetVo) return refuse('不能选择同一只宠物', showTips);
    if (!this.hasExpToPass(sourceVo)) return refuse('消耗宠物没有可继承的经验', showTips);
    return !this.isFull(targetVo) || refuse('继承宠物已达等级上限，无法再获得经验', showTips);
  }

  /** The pet is at its limit: what it inherited would be lost. */
  isFull(pet: SuperPetVoData): boolean {
    return pet.isLimitLevel() || SuperPetUpgradeMgr.ins.isMaxLevel(pet);
  }

  getTotalExpByVo(pet: SuperPetVoData): number {
    return SuperPetLevelConfigLO.getAll().reduce((sum, { id, exp }) => (id < pet.level ? sum + exp : sum), pet.exp);
  }

  calcInheritedExp(pet: SuperPetVoData): number {
    return Math.floor(this.getTotalExpByVo(pet) * pet.inheritRate);
  }

  getNextLevelCostExp(level: number): number {
    return SuperPetLevelConfigLO.get(level)?.exp ?? 0;
  }

  /** The level that the target would reach; 0 until both are chosen. */
  previewLevelResult(): number {
    return this.outcome().level;
  }

  /** Whether the target would reach its limit with experience left over, which is lost. */
  wastesExp(): boolean {
    const { level, exp } = this.outcome();
    return exp > 0 && level === this.targetVo?.limitLevel;
  }

  /** What each stage passes on, the best first. */
  getExtendTipsText(): string {
    return SuperPetIntelligenceInfoConfigLO.getAll().reduce((text, stage) => `${stage.inheriteTips}\n${text}`, '');
  }

  getSelectList(side: SuperPetExtendSelectType): SuperPetVoData[] {
    const pets = SuperPetModule.ins.getAllPets(true);
    if (side === SuperPetExtendSelectType.SELECT_TARGET) return pets.filter((pet) => pet !== this.sourceVo);
    return pets.filter(
      (pet) => pet !== this.targetVo && !pet.battle && !DungeonData.ins.hasPet(pet) && this.hasExpToPass(pet),
    );
  }

  updateInherit(otherPetId: Id, record: SuperPetRecord): void {
    SuperPetModule.ins.recoverPetVo(otherPetId);
    const petVo = SuperPetModule.ins.getPetVoById(record.id);
    petVo?.updateVo(record);
    this.clearSelection();
    SuperPetSuccessScene.openUI({ state: SuperPetSuccessState.EXTEND, petVo });
    SuperPetModule.ins.checkChanges();
    this.updateModel(SuperPetMsg.INHERIT);
  }

  /** The target's level with what it inherits, and the experience left at it. */
  private outcome(): { level: number; exp: number } {
    const { sourceVo, targetVo } = this;
    if (!sourceVo || !targetVo) return { level: 0, exp: 0 };
    let { level } = targetVo;
    let exp = targetVo.exp + this.calcInheritedExp(sourceVo);
    for (; level < targetVo.limitLevel; level++) {
      const cost = this.getNextLevelCostExp(level);
      if (cost <= 0 || exp < cost) break;
      exp -= cost;
    }
    return { level, exp };
  }

  private hasExpToPass(pet: SuperPetVoData): boolean {
    return this.calcInheritedExp(pet) > 1;
  }
}
