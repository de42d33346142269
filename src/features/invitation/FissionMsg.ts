export enum FissionMsg {
  /** Of `FissionMgr`: a count or a claim has changed. */
  FISSION_INVITE_UPDATE = 'FISSION_INVITE_UPDATE',
  /** Of `FissionMgr`: names and heads of invited players have arrived. */
  FISSION_INVITE_INFORMATION_UPDATE = 'FISSION_INVITE_INFORMATION_UPDATE',
  /** Of `FissionModule`: the game was added to the favourites, or the reward for that was taken. */
  FISSION_COLLECT_UPDATE = 'FISSION_COLLECT_UPDATE',
}

/** Of `FissionModule`. */
export enum SubscribeMsg {
  ON_SUBSCRIBE = 'ON_SUBSCRIBE',
  ON_DRAW_REWARD = 'ON_DRAW_REWARD',
}
