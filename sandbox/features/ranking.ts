import { RankType } from '#features/ranking/RankType';
import type { RankingCommands } from '#features/ranking/records';
import { RankingModuleIdx as Idx } from '#net/protocol/RankingModuleIdx';
import { feature } from '../game/feature';
import { defineRanking, standingsOf, subKeysOf } from '../ranking/boards';
import hang from './hang';

const PAGE_SIZE = 20;

defineRanking(RankType.MAIN_LINE, { top: 40, own: (player) => player.stateOf(hang).blocksId });

export default feature<undefined, RankingCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.COMMAND_RANK_LIST](_state, { type, otherParam, page }, player) {
      const { entries, own } = standingsOf(player, type, otherParam);
      const list = entries.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
      const asker = type === RankType.KING_BATTLE ? { askerInfo: own } : { askerRankInfo: own };
      return { type, maxSize: entries.length, list, ...asker };
    },
    [Idx.COMMAND_RANK]: (_state, { type, otherParam }, player) => standingsOf(player, type, otherParam).own?.rank ?? 0,
    [Idx.COMMAND_RANK_FROM_TO]: (_state, { rankingType, otherParam, start, end }, player) =>
      standingsOf(player, rankingType, otherParam).entries.slice(start - 1, end),
    [Idx.GET_RANK_TOP_INFO]: (_state, { type, size }, player) =>
      subKeysOf(type).map((sub) => ({
        otherParam: `${sub}`,
        topItems: standingsOf(player, type, sub).entries.slice(0, size),
      })),
  },
});
