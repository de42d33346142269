import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { ChatModuleIdx as Idx } from '#net/protocol/ChatModuleIdx';
import type { ChatChannelVo } from './ChatChannelVo';

/** Kinds of messages; all but the first two are cards. */
export enum ChatType {
  NORMAL = 'NORMAL',
  POST = 'POST',
  SPAR = 'SPAR',
  /** Changes the card of its spar, and is no line of its own. */
  SPAR_FINISH = 'SPAR_FINISH',
  TEAM_TOWER = 'TEAM_TOWER',
  CUT_A_KNIFE = 'CUT_A_KNIFE',
  TEAM_DUNGEON = 'TEAM_DUNGEON',
}

export enum ChatTargetType {
  ALL = 'ALL',
  CORPS = 'CORPS',
}

/** A message as the server sends it. */
export interface ChatRecord {
  /** The sender; none or -1 for the system. */
  id?: Id;
  name?: string | null;
  content: string;
  channel: number;
  date: number;
  /** Name of a `ChatType`. */
  type?: string;
  /** The values of a card or of a notice. */
  params?: Record<string, unknown> | null;
  postId?: number;
  /** The player who is mentioned. */
  chat2Other?: { id: Id } | null;
  bubbles?: number;
  level?: number;
  titleId?: number | null;
  boundary?: number;
  photoId?: number;
  frameId?: number;
  contentId?: Id;
}

/** One message in one channel's list. */
export interface ChatEntry {
  /** Counts the entries of all channels. */
  readonly index: number;
  /** Markup, with marks for faces. What a player wrote is escaped in it. */
  readonly content: string;
  /** Shared by the copies in other channels. */
  readonly source: ChatRecord;
  readonly isPost: boolean;
  readonly postType: number | undefined;
  readonly channel: ChatChannelVo;
}

export interface ChatCommands {
  [Idx.COMMAND_SEND](args: { message: { channel: number; content: string }; other: Id | null }): {
    results?: RewardRecord[];
  } | null;
  [Idx.COMMAND_SEND_CARD_MSG](args: { type: string; channelId: number; params: Record<string, string> }): void;
  [Idx.GET_CHAT_RECORD](args: { targetType: string }): ChatRecord[];
  [Idx.COMMAND_SHOW](args: {
    item: { channel: number; itemId: Id; message: string; target: null; type: string };
  }): void;
  [Idx.COMMAND_CLEAN_OFFLINE](): void;
  [Idx.ENTRY_SCENE](args: { type: string }): void;
  [Idx.EXIST_SCENE](args: { type: string }): void;
  [Idx.COMMAND_LIKE](args: { channel: number; contentId: Id }): void;
}
