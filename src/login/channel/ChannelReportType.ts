/** What the channel's platform is told about a player. */
export const ChannelReportType = {
  REPORT_LOGIN: 'REPORT_LOGIN',
  REPORT_CREATE_ROLE: 'REPORT_CREATE_ROLE',
  REPORT_ROLE_UPLEVEL: 'REPORT_ROLE_UPLEVEL',
  /** The task that tells the platform that the tutorial is over. */
  APPOINT_TASK: 'APPOINT_TASK',
  REPORT_ENTER_GAME: 'REPORT_ENTER_GAME',
} as const;
export type ChannelReportType = (typeof ChannelReportType)[keyof typeof ChannelReportType];
