import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { towerConditions } from './conditions';
import { TrialTowerBattleBackGuide, TrialTowerBattleGuide } from './guides';
import { TowerModule } from './TowerModule';
import { TowerMsg } from './TowerMsg';
import { TowerResultConfig } from './TowerResultConfig';
import { TowerEnterScene } from './view/TowerEnterScene';

export function register(): void {
  ConditionMgr.register(towerConditions);
  BattleResultRegistry.ins.register(BattleType.TOWER.name, new TowerResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.TOWER, TowerEnterScene),
  guides(registry) {
    registry.reg({ TrialTowerBattleGuide });
    registry.regMainOnly({ TrialTowerBattleBackGuide });
  },
  ranks: (registry) => registry.reg(new BaseRankData(RankType.TOWER)),
  standings: (registry) => registry.reg(UiId.TOWER, () => TowerModule.ins.getTrainDesc()),
  menuEvents: (registry) => registry.reg(TowerModule.ins, TowerMsg.TOWER_LEVEL_UPDATE),
};
