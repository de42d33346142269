import type { CorpsBountyModuleIdx as Idx } from '#net/protocol/CorpsBountyModuleIdx';

/** Nobody reads the replies yet. */
export interface CorpsBountyCommands {
  [Idx.GET_MODULE_INFO](): unknown;
  [Idx.VIEW_BOUNTY_BAR](): unknown;
  [Idx.ACCEPT_TASK](args: { bar: number; taskId: number }): unknown;
  [Idx.SPEED_UP_REFRESH](args: { bar: number }): unknown;
  [Idx.GIVE_UP_TASK](args: { taskId: number }): unknown;
  [Idx.DRAW_TASK](args: { taskId: number }): unknown;
  [Idx.VIEW_CORPS_RANK](): unknown;
}
