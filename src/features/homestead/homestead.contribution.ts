import type { FeatureEntry } from '#main/FeatureEntry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { homesteadConditions } from './buildings/conditions';
import { InstallationModule } from './buildings/InstallationModule';
import './buildings/InstallationNetCmd';
import './buildings/InstallationResourceNetCmd';
import './furnace/InstallationElixirVoData';
import './furnace/FurnaceNetCmd';
import {
  ElixirAddPetGuide,
  ElixirFormulaSelectGuide,
  ElixirReceiveGuide,
  PlantGuide,
  PlantMatureGuide,
} from './guides';
import './plant/PlantFruitRewardParser';
import './plant/PlantNetCmd';
import './plant/view/InsBuildSystemPlantView';
import './queues/TimeQueueNetCmd';
import './queues/TimeQueueParser';

export function register(): void {
  ConditionMgr.register(homesteadConditions);
  AttributeMgr.ins.register(AttrSourceType.INSTALLATION, () => InstallationModule.ins.getAttr());
}

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({
      PlantGuide,
      PlantMatureGuide,
      ElixirFormulaSelectGuide,
      ElixirAddPetGuide,
      ElixirReceiveGuide,
    });
  },
};
