import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { tierName } from './tiers';

/** The value of an entry is a tier. */
export class EndlessCommonRankData extends BaseRankData {
  constructor() {
    super(RankType.ENDLESS);
  }

  override getCustomValue(entry?: RankEntry): string {
    if (!entry) return '0层';
    const name = tierName(entry.value);
    return name && `${name}层`;
  }
}
