import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { AbattoirRewardView } from '#features/ranking/reward/view/AbattoirRewardView';
import { isSameId } from '#framework/isSameId';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { PlayerModule } from '#model/player/PlayerModule';
import { AbattoirDailyRankRewardConfigLO } from '#tables/slaughterhouse/AbattoirDailyRankRewardConfigLO';
import { AbattoirSeasonRankRewardConfigLO } from '#tables/slaughterhouse/AbattoirSeasonRankRewardConfigLO';
import { AbattoirModule } from './AbattoirModule';
import { AbattoirResultConfig } from './AbattoirResultConfig';
import { AbattoirGuide } from './guides';
import { AbattoirScene } from './view/AbattoirScene';

/** A ladder of places has no scores: beside each player stands how strong they are. */
class AbattoirRankData extends BaseRankData {
  override getCustomValue(entry?: RankEntry): string {
    const player = RankingModule.ins.getPlayerVo(entry);
    const isOwn = isSameId(player?.id, PlayerModule.ins.vo.id);
    return StringUtil.num2Wan((isOwn ? PlayerModule.ins.fight : player?.score) ?? 0);
  }
}

const rewards = new TableRewardData(RankType.ABATTOIR, () =>
  [
    { uiId: UiId.ABATTOIR_DAILY, table: AbattoirDailyRankRewardConfigLO },
    { uiId: UiId.ABATTOIR_SEASON, table: AbattoirSeasonRankRewardConfigLO },
  ].map(({ uiId, table }) => ({
    uiId,
    rows: table.getAll().map((row) => ({ rank: row.id, rewards: row.rewards })),
    view: AbattoirRewardView,
  })),
);

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.ABATTOIR.name, new AbattoirResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.ABATTOIR, AbattoirScene),
  arenas: (registry) => registry.reg(UiId.ABATTOIR, AbattoirModule.ins),
  // The second name is that of tasks whose players know the way from the side menu.
  guides: (registry) => registry.reg({ AbattoirGuide, AbattoirMainEnterGuide: AbattoirGuide }),
  ranks: (registry) => registry.reg(new AbattoirRankData(RankType.ABATTOIR)),
  rankRewards: (registry) => registry.reg(rewards),
};
