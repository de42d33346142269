import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RankingModuleIdx as Idx } from '#net/protocol/RankingModuleIdx';
import type { RankingCommands } from './records';

/** The requests of the rankings. */
export class RankingFacade extends BaseNetModule<RankingCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetRankList = this.question(Idx.COMMAND_RANK_LIST, ['type', 'otherParam', 'page']);
  readonly netGetRank = this.command(Idx.COMMAND_RANK, ['type', 'otherParam']);
  readonly netGetRankListFromTo = this.command(Idx.COMMAND_RANK_FROM_TO, ['rankingType', 'otherParam', 'start', 'end']);
  readonly netGetRankingTop = this.command(Idx.GET_RANK_TOP_INFO, ['type', 'size']);
}
