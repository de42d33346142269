/** The states in which a server stands in the list. */
export type ServerState = 'CLOSE' | 'CLOSE_REGISTER' | 'MAINTENANCE' | 'CONGEST' | 'NORMAL' | 'RECOMMEND';

export interface ServerVo {
  id: number;
  name: string;
  /** Servers of one area stand together. */
  arenaName: string;
  /** Servers with a larger number come first; where one has none, the id decides. */
  sort?: number;
  states?: ServerState;
  /** The server's state before this one. */
  preState?: ServerState;
  /** "host:port" */
  address?: string;
  titleStyleId?: number;
}

/** A role that the player has on some server. */
export interface LoginRecordVo {
  serverId: number;
  /** Server time in milliseconds. */
  loginTime: number;
  chargeMoney: number;
  name: string;
  level: number;
}

export interface UpdateNoticeVo {
  /** Milliseconds; 0 or absent means without a limit. */
  start?: number;
  end?: number;
  createTime: number;
  title?: string;
  /** Rich text. */
  content: string;
}

/** What the channel's server-list address answers. */
export interface ServerListContent {
  servers?: ServerVo[];
  records?: LoginRecordVo[] | null;
  ipAddress?: string;
  updateNotices?: UpdateNoticeVo[] | null;
  autoEntryNewServerInfo?: { chargeMoney: number; outlineDays: number } | null;
  /** True when the host should offer the player a newer client. */
  pushClientUpdate?: boolean;
  channelId?: string | number;
  /** The account name, where it isn't the user id. */
  account?: string;
  /** Signature of the login, with the time that it covers. */
  timestamp?: number;
  gameSign?: string;
}
