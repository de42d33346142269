import type { Order } from '#features/payment/records';
import type { Bare, Id } from '#framework/requests/Commands';
import type { Avatar } from '#model/player/view/PlayerHead';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { FissionModuleIdx as Idx } from '#net/protocol/FissionModuleIdx';

/** The login data. The server may leave any field out. */
export interface FissionInfo {
  drawFirstInvite: boolean;
  drawFirstShare: boolean;
  /** Shares today. */
  dailyInviteTimes: number;
  drewDailyInviteReward: number[];
  drewAccInviteReward: number[];
  /** The invited players who have reached the level. */
  invitees: Id[];
  /** How often the first invitation was completed for money. */
  chargeFinishInviteTimes: number;
  drawFirstSubscribe: boolean;
  /** The player's last answer for each kind of message. */
  subscribeInfo: Record<string, boolean>;
  drawCollectReward: boolean;
}

export interface Invitee extends Avatar {
  name: string;
}

/** The player's answer, and what the server needs to address the message. The names are the host's. */
export interface Subscription {
  lang: string;
  miniprogram_state: string;
  page: string;
  pid: unknown;
  subscribe: boolean;
  template_id: string;
  touser: string;
}

export interface FissionCommands {
  [Idx.GET_INVITE_CODE](): string;
  [Idx.WRITE_INVITE_CODE](args: { inviteCode: string }): void;
  [Idx.INVITE_SUCCESS](): void;
  [Idx.GET_FIRST_INVITE](): Invitee;
  [Idx.GET_INVITE_LIST](): { playerBaseVo: Invitee }[] | null;
  [Idx.DRAW_FIRST_INVITE_REWARD](): RewardRecord[];
  [Idx.DRAW_FIRST_SHARE_REWARD](): RewardRecord[];
  [Idx.DRAW_DAILY_INVITE_REWARD](args: { dailyInviteId: number }): RewardRecord[];
  [Idx.DRAW_ACC_INVITE_REWARD](args: { accInviteId: number }): RewardRecord[];
  [Idx.CHARGE_FINISH_INVITE](): Order;
  [Idx.SUBSCRIBE](args: { type: string; params: Subscription }): Bare<number>;
  [Idx.DRAW_FIRST_SUBSCRIBE_REWARD](): RewardRecord[];
  [Idx.DRAW_COLLECT_REWARD](): RewardRecord[];
}
