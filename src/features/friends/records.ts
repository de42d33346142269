import type { Bare, Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { SocialityModuleIdx as Idx } from '#net/protocol/SocialityModuleIdx';

/** A player in any of the four lists. */
export interface FriendRecord {
  id: Id;
  name: string;
  level: number;
  fight: number;
  icon: number;
  frameId: number;
  online: boolean;
  /** The player has given this friend a point today. */
  sendPoint: boolean;
  logoutTime: number;
}

export interface SocialityInfo {
  shortId: number;
  friends: Id[];
  blacks: Id[];
  /** The giver of each point that waits. */
  actionPoints: Id[];
  /** The friends who have given a point today. */
  hadActionPoints: Id[];
  /** Points drawn today. */
  receivePoint: number;
}

export interface FriendPage {
  data?: FriendRecord[] | null;
}

export interface DrawnPoints {
  /** The givers of the points that still wait. */
  actionPoints?: Id[] | null;
  rewardResults: RewardRecord[];
}

/** Pages count from 1. A list without anybody may come as nothing at all. */
export interface SocialityCommands {
  [Idx.GET_MODULE_INFO](): SocialityInfo;
  [Idx.COMMAND_GET_SOCIALITY](args: { page: number }): { friends?: FriendPage | null } | null;
  [Idx.COMMAND_APPLY_FRIEND](args: { targets: readonly Id[] }): void;
  [Idx.COMMAND_REMOVE_FRIEND](args: { target: Id }): void;
  [Idx.COMMAND_ADD_TO_BLACKLIST](args: { targetId: Id }): FriendRecord;
  [Idx.COMMAND_REMOVE_TO_BLACKLIST](args: { targetId: Id }): void;
  [Idx.COMMAND_SEARCH](args: { name: string }): FriendRecord | null;
  [Idx.COMMAND_REFUSE_APPLY](args: { applicantId: Id }): void;
  [Idx.COMMAND_AGREE_APPLY](args: { applicantId: Id }): void;
  [Idx.SEND_POINT](args: { targetId: Id }): void;
  [Idx.AUTO_SEND_POINT](): void;
  [Idx.DRAW_POINT](): DrawnPoints;
  [Idx.DRAW_FRIEND_POINT](args: { targetId: Id }): RewardRecord[];
  [Idx.COMMAND_RECOMMEND_FRIEND](): FriendRecord[];
  [Idx.GET_PRESENT](args: { page: number }): void;
  [Idx.GET_BLACKS](args: { page: number }): FriendPage | null;
  [Idx.GET_APPLYS](args: { page: number }): FriendPage | null;
  [Idx.FOLLOW](args: { target: Id }): void;
  [Idx.CANCEL_FOLLOW](args: { target: Id }): void;
  [Idx.SEARCH_BY_SHORT_ID](args: { shortId: number }): FriendRecord | null;
  [Idx.ONE_KEY_REJECT](): Bare<number>;
  [Idx.ONE_KEY_AGREE_APPLY](): Bare<number>;
  [Idx.VIEW_FANS](args: { fansIds: readonly Id[] }): void;
  [Idx.VIEW_FOLLOW](args: { followIds: readonly Id[] }): void;
  [Idx.PRIVATE_CHAT](args: { messageVo: object }): void;
}
