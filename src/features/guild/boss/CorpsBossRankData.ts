import { DamageRankData } from '#features/ranking/DamageRankData';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';

/** The players' damage, and in how many challenges of today. */
export class CorpsBossRankData extends DamageRankData {
  constructor() {
    super(RankType.CORPS_BOSS);
  }

  override getPlayerNote(entry?: RankEntry): string {
    return `今日挑战${entry?.addition ?? 0}次`;
  }

  override getOwnNote(own?: RankEntry): string {
    return `我的次数：${own?.addition ?? 0}`;
  }
}
