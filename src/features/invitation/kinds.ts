export enum FirstReward {
  INVITE = 1,
  SHARE = 2,
}

/** The tabs of the invite window. */
export enum InviteTab {
  FIRST,
  /** Rewards by today's shares. */
  DAILY,
  /** Rewards by invited players who have reached the level. */
  FRIENDS,
}

export enum CollectState {
  NOT_COLLECTED,
  CLAIMABLE,
  CLAIMED,
}

/** The rows of `SmallRoutineConfigLO`. */
export enum SmallRoutineType {
  DOUYIN_SIDEBAR = 'DOUYIN_SIDEBAR',
  ENSHRINE = 'ENSHRINE',
}

/** The messages that the server can send. The client asks for the last one only. */
export enum FissionSubscribeType {
  ARENA_SETTLE = 'ARENA_SETTLE',
  DAILY_TASK = 'DAILY_TASK',
  ARENA_RANK = 'ARENA_RANK',
  PLUNDER = 'PLUNDER',
  TREASURE_BOX = 'TREASURE_BOX',
  OFFLINE_REWARD = 'OFFLINE_REWARD',
}
