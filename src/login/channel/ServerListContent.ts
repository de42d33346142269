/** The states in which a server stands in the list. */
export type ServerState = 'CLOSE' | 'CLOSE_REGISTER' | 'MAINTENANCE' | 'CONGEST' | 'NORMAL' | 'RECOMMEND';

export interface ServerVo {
  id: number;
  name: string;
  /** Servers of one area stand together. */
  arenaName: string;
  /** Larger first; without one the id decides. */
  sort?: number;
  states?: ServerState;
  /** The state before this one. */
  preState?: ServerState;
  /** "host:port" */
  address?: string;
  titleStyleId?: number;
}

/** A role that the player has on some server. */
export interface LoginRecordVo {
  serverId: number;
  /** Milliseconds. */
  loginTime: number;
  chargeMoney: number;
  name: string;
  level: number;
}

export interface UpdateNoticeVo {
  /** Milliseconds; 0 or absent: without a bound. */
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
  /** The host should offer the player a newer client. */
  pushClientUpdate?: boolean;
  channelId?: string | number;
  /** Takes the place of the user id in the account. */
  account?: string;
  /** Signature of the login, with the time that it covers. */
  timestamp?: number;
  gameSign?: string;
}
