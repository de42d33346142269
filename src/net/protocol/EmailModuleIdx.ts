/** Mail. */
export const EmailModuleIdx = {
  MODULE: 19,

  // Requests
  COMMAND_GET_MAILBOX: 1,
  COMMAND_SEND_USERMAIL: 2,
  COMMAND_DRAW_USER: 4,
  COMMAND_READ_MAIL: 6,
  COMMAND_REMOVE_MAIL: 7,
  PATCH_DRAW_EMAIL_REWARD: 8,
  COMMAND_PATCH_REMOVE_MAIL: 9,

  // Pushes
  COMMAND_ARRIVAL: -1,

  // Between the servers; the client neither sends nor receives these.
  G_SEND_SYS_MAIL: 100,
} as const;
