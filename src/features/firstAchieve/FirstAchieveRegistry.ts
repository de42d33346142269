import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { PetModule } from '#features/pet/model/PetModule';
import { RankType } from '#features/ranking/RankType';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import type { FirstAchieveModel } from './FirstAchieveModel';

/** The two models by their rank type. Their owners fill them on entering the game. */
export const FirstAchieveRegistry = {
  getTaskModel(rankType: string): FirstAchieveModel | undefined {
    if (!ModuleMgr.ins.isInit) {
      App.log.error('请初始化完毕所有模块后再调用');
      return undefined;
    }
    if (rankType === RankType.PET) return PetModule.ins.achModel;
    return rankType === RankType.ULTIMATE_LEARNING ? MartialArtsModule.ins.achModel : undefined;
  },

  /** Claims the reward of an achievement. */
  getDrawNet(rankType: string, achievementId: number): void {
    FirstAchieveRegistry.getTaskModel(rankType)?.claim(achievementId);
  },
};
