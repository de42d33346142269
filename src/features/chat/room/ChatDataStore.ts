// Offered to servers, data and hosts: nothing in the game calls it.

import { SingletonM } from '#framework/decorators';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import type { ChatEntry } from '../records';
import { ChatChannelData } from './ChatChannelData';

/** What the chat room shows, by channel. */
@SingletonM
export class ChatDataStore {
  declare static readonly ins: ChatDataStore;

  private channelMap = new Map<number, ChatChannelData>();

  /** Every channel begins empty. */
  init(): void {
    this.channelMap = new Map(ChannelConfigLO.getAll().map(({ id }) => [id, new ChatChannelData()]));
  }

  getChannel(channelId: number): ChatChannelData | undefined {
    return this.channelMap.get(channelId);
  }

  addChats(entries: readonly ChatEntry[]): void {
    const newestFirst = [...entries].sort((a, b) => b.source.date - a.source.date || b.index - a.index);
    for (const entry of newestFirst) this.addChat(entry);
  }

  addChat(entry: ChatEntry): void {
    this.getChannel(entry.channel.id)?.addChat(entry);
  }
}
