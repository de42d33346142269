export enum FissionMsg {
  /** Told by `FissionMgr`: a count or a claim has changed. */
  FISSION_INVITE_UPDATE = 'FISSION_INVITE_UPDATE',
  /** Told by `FissionMgr`: names and heads of invited players have arrived. */
  FISSION_INVITE_INFORMATION_UPDATE = 'FISSION_INVITE_INFORMATION_UPDATE',
  /** Told by `FissionModule`: the game was added to the favourites, or the reward for that was taken. */
  FISSION_COLLECT_UPDATE = 'FISSION_COLLECT_UPDATE',
}

/** What `FissionModule` tells of subscriptions. */
export enum SubscribeMsg {
  ON_SUBSCRIBE = 'ON_SUBSCRIBE',
  ON_DRAW_REWARD = 'ON_DRAW_REWARD',
}
