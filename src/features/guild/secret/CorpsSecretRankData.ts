import { DamageRankData } from '#features/ranking/DamageRankData';
import { RankingModule } from '#features/ranking/RankingModule';
import type { RankEntry } from '#features/ranking/records';
import { isSameId } from '#framework/isSameId';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsSceretModule } from './CorpsSceretModule';
import { CorpsSceretNetCmd } from './CorpsSceretNetCmd';

/** The damage to the secret boss. It comes with the boss's own requests, all at once. */
export class CorpsSecretRankData extends DamageRankData {
  constructor() {
    super(UiId.CORPS_SECRET);
  }

  override requestRanking(): Promise<void> {
    return new Promise((resolve) => CorpsSceretNetCmd.ins.getRankList(resolve));
  }

  override renew(): Promise<void> {
    return this.requestRanking();
  }

  override hasMore(): boolean {
    return false;
  }

  override getTopThree(): RankEntry[] {
    return this.getRanks().slice(0, 3);
  }

  override getMyRank(): RankEntry | undefined {
    return this.getRanks().find((entry) => isSameId(RankingModule.ins.getPlayerVo(entry)?.id, PlayerModule.ins.id));
  }

  override getRanks(): RankEntry[] {
    return CorpsSceretModule.ins.rankList;
  }
}
