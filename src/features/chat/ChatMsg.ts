import type { Mentioned } from './ChatMgr';
import type { ChatEntry } from './records';

declare module '#framework/core/Listener' {
  interface EventData {
    AT: Mentioned;
    CHAT_PUSH_BLOCK: never;
    CHAT_UPDATE_CHATMSG: ChatEntry;
  }
}

/** What the chat tells its views. */
export enum ChatMsg {
  /** With the entries that were stored or changed; without any when whole channels were. */
  CHAT_UPDATE_CHATMSG = 'CHAT_UPDATE_CHATMSG',
  CHAT_UNREAD_MSG = 'CHAT_UNREAD_MSG',
  /** A player was muted, and their lines go. */
  CHAT_PUSH_BLOCK = 'CHAT_PUSH_BLOCK',
  /** Told by `ChatMgr`, with the player to be mentioned. */
  AT = 'AT',
}
