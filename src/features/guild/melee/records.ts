import type { Id } from '#framework/requests/Commands';
import type { CorpsMeleeModuleIdx as Idx } from '#net/protocol/CorpsMeleeModuleIdx';

/** Nobody reads the replies yet. */
export interface CorpsMeleeCommands {
  [Idx.GET_MODULE_INFO](): unknown;
  [Idx.MATCH](): unknown;
  [Idx.BUY_BUFF](args: { buffId: number }): unknown;
  [Idx.CHALLENGE](args: { opponentId: Id }): unknown;
  [Idx.DRAW_PLAYER_ACHIEVE_REWARD](args: { achieveId: number }): unknown;
  [Idx.DRAW_CORPS_ACHIEVE_REWARD](args: { achieveId: number }): unknown;
  [Idx.DRAW_PLAYER_RANK_REWARD](): unknown;
  [Idx.DRAW_CORPS_RANK_REWARD](): unknown;
  [Idx.GET_GLOBAL_RECORD](): unknown;
  [Idx.GET_CORPS_RECORD](): unknown;
  [Idx.REVENGE](args: { corpsId: Id }): unknown;
}
