import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { FightingPlatformRankConfigLO } from '#tables/fightingPlatform/FightingPlatformRankConfigLO';
import { FightingPlatformModule } from './FightingPlatformModule';
import { tierOf } from './tierOf';
import { FightingPlatformScene } from './view/FightingPlatformScene';

/** Its players are of several servers, and their values say how far they have come. */
class PlatformRankData extends BaseRankData {
  constructor() {
    super(RankType.FIGHTING_PLATFORM, true);
  }

  override getCustomValue(entry?: RankEntry): string {
    return tierOf(entry?.rank)?.name ?? '无';
  }
}

const rewards = new TableRewardData(RankType.FIGHTING_PLATFORM, () => [
  {
    uiId: UiId.FIGHTING_PLATFORM_RANK_REW,
    rows: FightingPlatformRankConfigLO.getAll().map((row) => ({ ...row, rank: row.id })),
    bottomDesc: '<color=#5D6779>赛季结算时根据排名以邮件方式发放奖励</color>',
  },
]);

export const entry: FeatureEntry = {
  opens: (registry) =>
    registry.regOpenView(UiId.FIGHTING_PLATFORM, FightingPlatformScene, () => FightingPlatformModule.ins.isOpen),
  arenas: (registry) => registry.reg(UiId.FIGHTING_PLATFORM, FightingPlatformModule.ins),
  ranks: (registry) => registry.reg(new PlatformRankData()),
  rankRewards: (registry) => registry.reg(rewards),
};
