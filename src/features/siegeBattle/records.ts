import type { Id } from '#framework/requests/Commands';
import type { SiegeBattleModuleIdx as Idx } from '#net/protocol/SiegeBattleModuleIdx';

/** No screen shows what the server answers. */
export interface SiegeBattleCommands {
  [Idx.GET_MODULE_INFO](): unknown;
  [Idx.GET_CITY_SIMPLE_INFO](): unknown;
  [Idx.DONATE](args: { donateId: Id; times: number | null }): unknown;
  [Idx.VIEW_DEFEND_INFO](args: { corpsId: Id }): unknown;
  [Idx.GET_CHALLENGE_LIST](args: { group: number | null }): unknown;
  [Idx.VIEW_CUR_DEFEND_INFO](args: { corpsId: Id }): unknown;
  [Idx.CHALLENGE](args: { corpsId: Id; defendId: Id }): unknown;
  [Idx.VIEW_MEMBER_DONATE](): unknown;
  [Idx.VIEW_RECORD](args: { corpsId: Id; defend: boolean }): unknown;
  [Idx.VIEW_JOIN_LIST](args: { corpsId: Id }): unknown;
  [Idx.DRAW_PLAYER_RANK](): unknown;
  [Idx.DRAW_CORPS_RANK](): unknown;
  [Idx.GET_RANK_PARAM](): unknown;
  [Idx.VIEW_WHEEL_RECORD](args: { wheel: number }): unknown;
  [Idx.THUMBS_UP](): unknown;
  [Idx.USE_SKILL](args: { skillId: Id; targetCorpsId: Id | null }): unknown;
  /** The guilds that the player bets on. */
  [Idx.GUESSING](args: { corpsIds: Id[] }): unknown;
  [Idx.DRAW_GUESSING_REWARD](): unknown;
  [Idx.GET_GUESSING_CORPS_INFO](): unknown;
  [Idx.GET_GUESSING_SETTLE](): unknown;
  [Idx.VIEW_SELF_GUESSING](): unknown;
  [Idx.VIEW_PLAYER_DAMAGE_RECORD](args: { corpsId: Id }): unknown;
  [Idx.VIEW_GROUP_DAMAGE_FIRST](args: { group: number }): unknown;
}
