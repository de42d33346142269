// Offered to servers, data and hosts: nothing in the game calls it.

import { createView } from '#ui/layout/bind';
import { ChatLineItem } from '../view/ChatLineItem';
import type { ChatNodeData } from './ChatChannelData';
import { ChatItemPool } from './ChatItemPool';
import { type ChatDirection, ChatScrollConfig } from './ChatScrollConfig';
import type { ChatScrollList } from './ChatScrollList';

const OPPOSITE = { next: 'prev', prev: 'next' } as const;

/** One line that is rendered, linked to the rendered ones above and below it. */
export class ChatListItem {
  readonly component = createView(ChatLineItem);
  next: ChatListItem | undefined;
  prev: ChatListItem | undefined;
  data: ChatNodeData | undefined;
  private container: ChatScrollList | undefined;

  /** -1 in the pool. */
  get index(): number {
    return this.data?.index ?? -1;
  }

  /** Its edges, in the list's content. */
  get top(): number {
    return this.component.y + this.component.h / 2;
  }

  get bottom(): number {
    return this.component.y - this.component.h / 2;
  }

  get isTopOut(): boolean {
    return !!this.container && this.bottom > this.container.viewTop + ChatScrollConfig.MAX_OUT_OFFSET;
  }

  get isBottomOut(): boolean {
    return !!this.container && this.top < this.container.viewBottom - ChatScrollConfig.MAX_OUT_OFFSET;
  }

  get isOut(): boolean {
    return this.isTopOut || this.isBottomOut;
  }

  setData(data: ChatNodeData, container: ChatScrollList): void {
    const { component } = this;
    this.data = data;
    this.container = container;
    if (!component.parent) container.contentBox.addChildLast(component);
    component.h = component.measure(data.entry);
    component.dataSource = data.entry;
    component.setData(data.entry);
  }

  /** The far end of the chain. */
  end(direction: ChatDirection): ChatListItem {
    return this[direction]?.end(direction) ?? this;
  }

  /** Adds a line at the far end of the chain; none when the chats end there. */
  render(direction: ChatDirection): ChatListItem | undefined {
    const end = this.end(direction);
    const data = end.data?.[direction];
    if (!data || !this.container) return undefined;
    const item = ChatItemPool.ins.get();
    end[direction] = item;
    item[OPPOSITE[direction]] = end;
    item.setData(data, this.container);
    item.updatePosition(end, direction);
    return item;
  }

  updatePosition(reference: ChatListItem, direction: ChatDirection): void {
    const distance = ChatScrollConfig.SPACEING_Y + this.component.h / 2;
    this.component.y = direction === 'next' ? reference.top + distance : reference.bottom - distance;
  }

  recycle(): void {
    if (this.next) this.next.prev = this.prev;
    if (this.prev) this.prev.next = this.next;
    this.next = this.prev = this.data = this.container = undefined;
    ChatItemPool.ins.put(this);
  }
}
