import { SingletonM } from '#framework/decorators';
import { RankingFacade } from './RankingFacade';
import { RankingModule } from './RankingModule';
import type { RankPage, RankTop, SubKey } from './records';

/** Reads rankings. A refusal stores nothing and calls nothing back. */
@SingletonM
export class RankingNetCmd extends RankingFacade {
  declare static readonly ins: RankingNetCmd;

  getRankList(type: string, otherParam: SubKey, page: number, callback?: ((page: RankPage) => void) | null): void {
    this.netGetRankList(type, otherParam, page, (ranks) => {
      RankingModule.ins.upRankList(ranks, page, otherParam);
      callback?.(ranks);
    });
  }

  /** The own place; 0 when the request is refused. */
  async getRankPromise(type: string, otherParam?: SubKey): Promise<number> {
    return (await this.netGetRank.ask(type, otherParam))?.content ?? 0;
  }

  getRank(type: string, otherParam: SubKey, callback: (rank: number, type: string) => void): void {
    this.netGetRank(type, otherParam, (rank) => callback(rank, type));
  }

  getRankListFromTo(rankingType: string, otherParam: SubKey, start: number, end: number): void {
    this.netGetRankListFromTo(rankingType, otherParam, start, end);
  }

  /** The first `size` entries under every sub key; none when the request is refused. */
  async getRankingTop(type: string, size = 1): Promise<RankTop[]> {
    return (await this.netGetRankingTop.ask(type, size))?.content ?? [];
  }
}
