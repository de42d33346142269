// Module id and commands are our own numbers: a server's may differ.

/** Chat. */
export const ChatModuleIdx = {
  MODULE: 18,

  // Requests
  COMMAND_SEND: 1,
  COMMAND_SEND_CARD_MSG: 2,
  GET_CHAT_RECORD: 3,
  COMMAND_SHOW: 4,
  COMMAND_CLEAN_OFFLINE: 5,
  ENTRY_SCENE: 6,
  EXIST_SCENE: 7,
  COMMAND_LIKE: 8,

  // Pushes
  PUSH_CHAT: -1,
  PUSH_SHOW: -2,
  PUSH_POST: -3,
  PUSH_UPDATE_KEYWORD: -4,
  PUSH_BLOCK: -5,
  PUSH_LIKE: -6,
} as const;
