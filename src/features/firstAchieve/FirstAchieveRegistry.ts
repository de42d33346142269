import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { PetModule } from '#features/pet/PetModule';
import { RankType } from '#features/ranking/RankType';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/ModuleMgr';
import type { FirstAchieveModel } from './FirstAchieveModel';
import { MartialArtsFirstAchieveModel } from './MartialArtsFirstAchieveModel';
import { PetFirstAchieveModel } from './PetFirstAchieveModel';

/** The two models by their rank type. An owner lets go of its model with new login data, and asks again on entering. */
export const FirstAchieveRegistry = {
  getTaskModel(rankType: string): FirstAchieveModel | undefined {
    if (!ModuleMgr.ins.isInit) {
      App.log.error('请初始化完毕所有模块后再调用');
      return undefined;
    }
    if (rankType === RankType.PET) return filled(PetFirstAchieveModel.ins, PetModule.ins, rankType);
    if (rankType !== RankType.ULTIMATE_LEARNING) return undefined;
    return filled(MartialArtsFirstAchieveModel.ins, MartialArtsModule.ins, rankType);
  },

  getDrawNet(rankType: string, achievementId: number): void {
    FirstAchieveRegistry.getTaskModel(rankType)?.claim(achievementId);
  },
};

function filled(model: FirstAchieveModel, owner: PetModule | MartialArtsModule, rankType: string): FirstAchieveModel {
  if (owner.achModel) return model;
  model.init(owner.AcivimentPlayersData, owner.drawAchievement, rankType);
  owner.setAchMode(model);
  return model;
}
