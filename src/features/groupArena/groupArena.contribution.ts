import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { GroupArenaModule } from './GroupArenaModule';
import { GroupArenaResultConfig } from './GroupArenaResultConfig';
import { groupArenaRewards } from './groupArenaRewards';
import { GroupArenaScene } from './view/GroupArenaScene';

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.GROUP_ARENA.name, new GroupArenaResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.GROUP_ARENA, GroupArenaScene, () => GroupArenaModule.ins.isOpen()),
  arenas: (registry) => registry.reg(UiId.GROUP_ARENA, GroupArenaModule.ins),
  ranks: (registry) =>
    registry.reg(new BaseRankData(RankType.GROUP_ARENA), new BaseRankData(RankType.GROUP_ARENA_SUPREME)),
  rankRewards: (registry) => registry.reg(groupArenaRewards),
};
