import { SingletonM } from '#framework/decorators';
import { RankingFacade } from './RankingFacade';
import { RankingModule } from './RankingModule';
import type { RankPage, RankTop, SubKey } from './records';

/** Reads rankings. A refused request stores nothing and calls nothing back. */
@SingletonM
export class RankingNetCmd extends RankingFacade {
  declare static readonly ins: RankingNetCmd;

  getRankList(type: string, otherParam: SubKey, page: number, callback?: ((page: RankPage) => void) | null): void {
    this.netGetRankList(type, otherParam, page, ({ code, content }) => {
      if (code !== 0) return;
      RankingModule.ins.upRankList(content, page, otherParam);
      callback?.(content);
    });
  }

  /** The own place; 0 when the request is refused. */
  getRankPromise(type: string, otherParam?: SubKey): Promise<number> {
    return new Promise((resolve) => {
      this.netGetRank(type, otherParam, ({ code, content }) => resolve(code === 0 ? content : 0));
    });
  }

  getRank(type: string, otherParam: SubKey, callback: (rank: number, type: string) => void): void {
    this.netGetRank(type, otherParam, ({ code, content }) => {
      if (code === 0) callback(content, type);
    });
  }

  getRankListFromTo(rankingType: string, otherParam: SubKey, start: number, end: number): void {
    this.netGetRankListFromTo(rankingType, otherParam, start, end);
  }

  /** The first `size` entries under every sub key; none when the request is refused. */
  getRankingTop(type: string, size = 1): Promise<RankTop[]> {
    return new Promise((resolve) => {
      this.netGetRankingTop(type, size, ({ code, content }) => resolve((code === 0 && content) || []));
    });
  }
}
