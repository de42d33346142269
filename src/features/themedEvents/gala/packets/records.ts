import type { Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';

/** Earned by a charge or a voucher, and still to be sent. */
export interface OwnPacket {
  /** What has earned it, or what is in it: don't show it. */
  money: number;
  createTime: number;
  /** The packet has been sent. */
  used: boolean;
}

/** Sent to everybody. */
export interface SentPacket {
  id: Id;
  /** The sender. */
  playerId: Id;
  /** What each player drew, by their ids. */
  draws?: Record<Id, number>;
  /** The players of `draws`, and always the sender. */
  drawPlayers?: Record<Id, PlayerBaseVo>;
  remainAmount: number;
  /** Into how many shares it is split. */
  count: number;
  minAmount: number;
  maxAmount: number;
  sendTime: number;
}

export interface PacketInfo {
  accumulateMoney?: number;
  redPackets?: Record<Id, OwnPacket>;
}

export interface PacketContent {
  info?: PacketInfo;
  records?: Record<Id, SentPacket>;
}

export interface ShareDrawn {
  rewardResults?: RewardRecord[];
  /** The packet as it is now. */
  additional?: SentPacket;
}

export interface PacketSent {
  rewards?: RewardRecord[];
}
