import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { CorpsMatchModule } from './CorpsMatchModule';

/** The guilds by their scores of the season. */
export class WarRankData extends BaseRankData {
  constructor() {
    super(RankType.CORPS_MATCH);
  }

  /** A guild without a place still has the score of its round. */
  override getCustomValue(entry?: RankEntry): string {
    return entry ? '' : `${CorpsMatchModule.ins.pairing?.owner.score ?? 0}`;
  }
}
