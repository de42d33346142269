// Module id and commands are our own numbers: a server's may differ.

/** The bounty dungeon for teams. */
export const TeamDungeonModuleIdx = {
  MODULE: 60,

  // Requests
  INFO: 1,
  CREATE_TEAM: 2,
  SWITCH_DIFFICULTY: 3,
  CHALLENGE: 4,
  START_ROLL: 5,
  ROLL: 6,
  GIVEUP_ROLL: 7,

  // Pushes
  PUSH_BATTLE_RESULT: -1,
  PUSH_START_ROLL: -2,
  PUSH_ROLL_RESULT: -3,
  PUSH_GIVEUP_ROLL: -4,
  PUSH_ROLL_OBTAIN_REWARD: -5,
} as const;
