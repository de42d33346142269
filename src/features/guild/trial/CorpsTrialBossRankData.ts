import { DamageRankData } from '#features/ranking/DamageRankData';
import type { RankEntry } from '#features/ranking/records';
import { CorpsTrialModule } from './CorpsTrialModule';

/** The ranking has no type on the server: its entries come with the trial's own requests. */
export const TRIAL_RANKING = 'CORPS_TRIAL_BOSS';

const ranks = () => CorpsTrialModule.ins.ranks;

/** The damage to the boss of one level, which is the sub key. */
export class CorpsTrialBossRankData extends DamageRankData {
  constructor() {
    super(TRIAL_RANKING);
  }

  override requestRanking(page = 1, level = 0): Promise<void> {
    return new Promise((resolve) => {
      if (page === 1) ranks().reload(level, resolve);
      else ranks().loadMore(level, resolve);
    });
  }

  /** All that is known comes at once. */
  override renew(_pages: number, level?: number): Promise<void> {
    return this.requestRanking(1, level);
  }

  override hasMore(level = 0): boolean {
    return ranks().hasMore(level);
  }

  override getTopThree(level = 0): RankEntry[] {
    return this.getRanks(level).filter(({ rank }) => rank <= 3);
  }

  override getMyRank(level = 0): RankEntry | undefined {
    return ranks().ownOf(level);
  }

  override getRanks(level = 0): RankEntry[] {
    return [...ranks().entriesOf(level)];
  }
}
