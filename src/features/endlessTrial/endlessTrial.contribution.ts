import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { endlessConditions } from './conditions';
import { EndlessCommonRankData } from './EndlessCommonRankData';
import { EndlessModule } from './EndlessModule';
import { EndlessMsg } from './EndlessMsg';
import { EndlessResultConfig } from './EndlessResultConfig';
import { EndlessBackGuide, EndlessGuide } from './guides';
import { DemonTowerEnterScene } from './view/DemonTowerEnterScene';

export function register(): void {
  ConditionMgr.register(endlessConditions);
  BattleResultRegistry.ins.register(BattleType.ENDLESS.name, new EndlessResultConfig(DemonTowerEnterScene));
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.ENDLESS, DemonTowerEnterScene),
  guides(registry) {
    registry.reg({ EndlessGuide });
    registry.regMainOnly({ EndlessBackGuide });
  },
  ranks: (registry) => registry.reg(new EndlessCommonRankData()),
  standings: (registry) => registry.reg(UiId.ENDLESS, () => EndlessModule.ins.getEntranceDesc()),
  menuEvents: (registry) => registry.reg(EndlessModule.ins, EndlessMsg.ENDLESS_TIER_UPDATE),
};
