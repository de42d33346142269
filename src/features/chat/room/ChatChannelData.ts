// Offered to servers, data and hosts: nothing in the game calls it.

import type { ChatEntry } from '../records';

/** One chat of a channel, between its neighbours. */
export interface ChatNodeData {
  readonly entry: ChatEntry;
  /** 0 is the newest. */
  readonly index: number;
  readonly prev: ChatNodeData | undefined;
  next?: ChatNodeData;
}

/** The chats of one channel as a chain, from the newest to the oldest. */
export class ChatChannelData {
  private readonly chats: ChatNodeData[] = [];

  /** -1 without chats. */
  get maxIndex(): number {
    return this.chats.length - 1;
  }

  /** Puts a chat behind the oldest. */
  addChat(entry: ChatEntry): void {
    const prev = this.chats.at(-1);
    const chat = { entry, index: this.chats.length, prev };
    if (prev) prev.next = chat;
    this.chats.push(chat);
  }

  getChatByIndex(index: number): ChatNodeData | undefined {
    return this.chats[index];
  }

  getChats(): readonly ChatNodeData[] {
    return this.chats;
  }
}
