import { DamageRankData } from '#features/ranking/DamageRankData';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';

/** The players' damage, and in how many challenges of today. */
export class CorpsBossRankData extends DamageRankData {
  constructor() {
    super(RankType.CORPS_BOSS);
  }

  override getCustomValue(entry?: RankEntry): string {
    return `${super.getCustomValue(entry)}·${entry?.addition ?? 0}次`;
  }
}
