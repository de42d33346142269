import { RankingMgr } from '#features/ranking/RankingMgr';
import type { RankEntry } from '#features/ranking/records';
import { BaseRankRewardData } from '#features/ranking/reward/BaseRankRewardData';
import { UiId } from '#framework/UiId';
import { CorpsSceretRankConfigLO } from '#tables/guildSecret/CorpsSceretRankConfigLO';

/** What the places in the damage to the secret boss earn. */
export class CorpsSecretRewardData extends BaseRankRewardData {
  constructor() {
    super(UiId.CORPS_SECRET);
  }

  override onInject(): void {
    const rows = CorpsSceretRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards }));
    this.inject(UiId.CORPS_SECRET, rows);
  }

  override getBottomDesc(): string {
    return '奖励于首领被击杀或秘境关闭后通过邮件发放';
  }

  override async getSelfRanking(): Promise<RankEntry | undefined> {
    const ranks = RankingMgr.ins.getRankData(UiId.CORPS_SECRET);
    await ranks?.requestRanking();
    return ranks?.getMyRank();
  }
}
