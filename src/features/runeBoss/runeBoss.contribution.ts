import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankedDamageResultConfig } from '#features/ranking/RankedDamageResultConfig';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { RuneBossChallengeGuide, RuneBossDrawRewardGuide } from './guides';
import { RuneBossModule } from './RuneBossModule';
import { RuneBossMsg } from './RuneBossMsg';
import { RuneDungeonDailyRewardData } from './RuneDungeonDailyRewardData';
import { RuneBossSelectScene } from './view/RuneBossSelectScene';

export function register(): void {
  const config = new RankedDamageResultConfig(UiId.RUNE_BOSS, RankType.RUNE_DUNGEON_DAILY);
  BattleResultRegistry.ins.register(BattleType.RUNE_DUNGEON_CROSS.name, config);
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.RUNE_BOSS, RuneBossSelectScene),
  guides: (registry) => registry.reg({ RuneBossChallengeGuide, RuneBossDrawRewardGuide }),
  standings: (registry) => registry.reg(UiId.RUNE_BOSS, () => RuneBossModule.ins.getTrainDesc()),
  menuEvents: (registry) => registry.reg(RuneBossModule.ins, ...Object.values(RuneBossMsg)),
  ranks: (registry) => registry.reg(new BaseRankData(RankType.RUNE_DUNGEON_DAILY)),
  rankRewards: (registry) => registry.reg(new RuneDungeonDailyRewardData()),
};
