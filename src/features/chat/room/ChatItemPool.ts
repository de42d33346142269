// Offered to servers, data and hosts: nothing in the game calls it.

import { SingletonM } from '#framework/decorators';
import { ChatListItem } from './ChatListItem';

/** Lines that have left the view, for those that come into it. */
@SingletonM
export class ChatItemPool {
  declare static readonly ins: ChatItemPool;

  private readonly spare: ChatListItem[] = [];
  private useCount = 0;

  /** How many lines are handed out. */
  size(): number {
    return this.useCount;
  }

  get(): ChatListItem {
    this.useCount++;
    return this.spare.pop() ?? new ChatListItem();
  }

  put(item: ChatListItem): void {
    this.useCount--;
    item.component.node.removeSelf();
    this.spare.push(item);
  }
}
