/** The guild's secret boss. */
export const CorpsSceretModuleIdx = {
  MODULE: 123,

  // Requests
  GET_SCERET_INFO: 1,
  ATTACK: 2,
  OPEN_SCERET: 3,
  DRAW_SEG_REWARD: 4,
  BUY_ATTACK_TIMES: 5,
  GET_RANK_LIST: 6,
  GET_SCERET_MIRROR: 7,

  // Pushes
  PUSH_BOSS_HP: -1,
  PUSH_OPEN_SCERET: -2,

  // Between the servers; the client neither sends nor receives these.
  PUSH_2G_BOSS_HP: 50,
  SEND_RANK_REWARD: 51,
  SEND_SEG_REWARD: 52,
} as const;
