import { RankingConfigLO } from '#tables/ranking/RankingConfigLO';
import { RankingModule } from './RankingModule';
import { ranksGuilds } from './RankType';
import type { CorpsRankEntry, RankEntry, SubKey } from './records';

/** One ranking as the views see it. It holds no entries; most rankings need no class of their own. */
export class BaseRankData {
  constructor(
    readonly rankType: string,
    /** Its players come from several servers, which stand below their names. */
    readonly showsServers = false,
  ) {}

  /** What its tab says; a published table may have no names. */
  get name(): string {
    return RankingConfigLO.get(this.rankType)?.name || (this.isCorps ? '帮派榜' : '个人榜');
  }

  /** The headings above the names and above the values. */
  get titles(): readonly string[] {
    return RankingConfigLO.get(this.rankType)?.titles ?? [];
  }

  get isCorps(): boolean {
    return ranksGuilds(this.rankType);
  }

  /** For lists, which start over with their first page. The promise doesn't settle while the request is refused. */
  async requestRanking(page = 1, sub?: SubKey): Promise<void> {
    if (page === 1) RankingModule.ins.clearRanking(this.rankType, sub);
    await RankingModule.ins.getRankingPromise(this.rankType, page, sub);
  }

  /** Reads the first pages as they are now. What is stored stands until they come. */
  async renew(pages: number, sub?: SubKey): Promise<void> {
    const numbers = Array.from({ length: pages }, (_, index) => index + 1);
    await Promise.all(numbers.map((page) => RankingModule.ins.getRankingPromise(this.rankType, page, sub)));
  }

  hasMore(sub?: SubKey): boolean {
    return RankingModule.ins.hasMore(this.rankType, sub);
  }

  getTopThree(sub?: SubKey): RankEntry[] {
    return RankingModule.ins.getRankingTopX(this.rankType, 3, sub);
  }

  getMyRank(sub?: SubKey): RankEntry | undefined {
    return RankingModule.ins.getAskerInfo(this.rankType, sub);
  }

  getRanks(sub?: SubKey): RankEntry[] {
    return RankingModule.ins.getRankingList(this.rankType, sub);
  }

  /** The value in words; without an entry, the words for a player who is not ranked. */
  getValue(entry?: RankEntry): string {
    const form = RankingConfigLO.get(this.rankType)?.otherContent;
    return this.getCustomValue(entry) || form?.replace('$V', String(entry?.value ?? 0)) || '0';
  }

  /** What stands below a guild's name in place of its server. */
  getGuildNote(_entry: CorpsRankEntry): string | undefined {
    return undefined;
  }

  /** What stands below a player's name in place of their realm. */
  getPlayerNote(_entry?: RankEntry): string | undefined {
    return undefined;
  }

  /** The same in the own bar, be it a player's or a guild's. */
  getOwnNote(_own?: RankEntry): string | undefined {
    return undefined;
  }

  /** A wording of the ranking's own; the empty text leaves it to the table. */
  getCustomValue(_entry?: RankEntry): string {
    return '';
  }
}
