/** What the escort tells its views. */
export const EscortMsg = {
  ESCORT_GET_INFO: 'ESCORT_GET_INFO',
  /** The cart that is being prepared has changed. */
  ESCORT_LEVEL_UP: 'ESCORT_LEVEL_UP',
  ESCORT_DRAW_REWARD: 'ESCORT_DRAW_REWARD',
  /** A battle for a cart is over. */
  ESCORT_REVENGE_OR_ROB: 'ESCORT_REVENGE_OR_ROB',
  /** A cart of the player was robbed, or the player has seen by whom. */
  PUSH_ESCORT_ROBED: 'PUSH_ESCORT_ROBED',
  /** Carts have come or gone. */
  ESCORT_GOODS_INFO_UPDATE: 'ESCORT_GOODS_INFO_UPDATE',
  WORLD_RECORDS_EVENT_CHANGE: 'WORLD_RECORDS_EVENT_CHANGE',
  /** The time of larger rewards was set, has begun or ended. */
  ESCORT_DOUBLE_TIME: 'ESCORT_DOUBLE_TIME',
} as const;
