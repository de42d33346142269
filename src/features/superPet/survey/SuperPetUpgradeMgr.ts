import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { CostSO } from '#model/reward/CostSO';
import { SuperPetLevelConfigLO } from '#tables/superPet/SuperPetLevelConfigLO';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import { SuperPetModule } from '../model/SuperPetModule';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import type { SuperPetRecord } from '../records';
import { refuse } from '../refuse';
import { SuperPetMsg } from '../SuperPetMsg';

/** Levels: each point of experience has its price, and a pet's quality is its limit. */
@SingletonM
export class SuperPetUpgradeMgr extends Listener {
  declare static readonly ins: SuperPetUpgradeMgr;

  getOneCost(): CostSO | undefined {
    return SuperPetValueConfigLO.EXP_COST;
  }

  isMaxLevel(pet: SuperPetVoData): boolean {
    return pet.level >= (SuperPetLevelConfigLO.getLast()?.id ?? 0);
  }

  /** The points that finish the level; nothing at the limit. */
  getNeedCostNum(pet: SuperPetVoData): number | undefined {
    const row = pet.getCurLevelLo();
    return row && !pet.isLimitLevel() ? row.exp - pet.exp : undefined;
  }

  /** The whole points that the player can pay for. */
  getLevelItemAmount(): number {
    const cost = this.getOneCost();
    return cost?.parser && cost.amount > 0 ? Math.floor(cost.parser.getTotalNum() / cost.amount) : 0;
  }

  isCanUpgradeNextLevel(pet: SuperPetVoData, showTips = true): boolean {
    const cost = this.getOneCost();
    const need = this.getNeedCostNum(pet);
    return !!cost?.parser && need !== undefined && cost.isEnough(showTips, need);
  }

  isCanUpgrade(pet: SuperPetVoData | undefined, showTips = true): boolean {
    if (!pet) return refuse('宠物不存在', showTips);
    if (pet.isLimitLevel()) return refuse('宠物已到达等级上限', showTips);
    if (this.isMaxLevel(pet)) return refuse('宠物已满级', showTips);
    return this.isCanUpgradeNextLevel(pet, showTips);
  }

  updateLevelUp({ pet }: { pet: SuperPetRecord }): void {
    const owned = SuperPetModule.ins.getPetVoById(pet.id);
    if (!owned) return;
    owned.updateVo(pet);
    SuperPetModule.ins.checkChanges();
    this.updateModel(SuperPetMsg.LEVEL_UP);
  }

  /** The pet in battle can rise now. */
  updateRed(): boolean {
    return SuperPetModule.ins.isOpen() && this.isCanUpgrade(SuperPetModule.ins.getCurBattleVo(), false);
  }
}
