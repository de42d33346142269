// Offered to servers, data and hosts: nothing in the game calls it.

import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { STween } from '#framework/core/STween';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box } from '#ui/layout/pieces';
import type { ChatChannelData, ChatNodeData } from './ChatChannelData';
import { ChatItemPool } from './ChatItemPool';
import type { ChatListItem } from './ChatListItem';
import { type ChatDirection, ChatScrollConfig } from './ChatScrollConfig';

const SCROLL_MS = 300;
/** What a line is taken to need before it has been rendered. */
const GUESSED_HEIGHT = 200;

const ChatScrollListH = bind(CBaseView, { contentBox: box({ x: 0, y: 0 }) }, { w: 560, h: 720 });

/** A list of chats, the newest at the bottom. Only the lines near the view exist, so no others are ever measured. */
@component('ChatScrollList')
export class ChatScrollList extends ChatScrollListH {
  /** The last move was stopped by the newest chat, or by the oldest. */
  isBottom = false;
  isTop = false;
  private channel: ChatChannelData | undefined;
  /** One end of the rendered chain. */
  private entry: ChatListItem | undefined;
  /** By index, the offset at which a chat that was once rendered stands on the bottom edge. */
  private readonly posMap = new Map<number, number>();

  override onInit(): void {
    this.addComponent(Mask);
  }

  override onHide(): void {
    this.recycleAll();
  }

  /** The edges of the view, in the content. */
  get viewTop(): number {
    return this.h / 2 - this.offset;
  }

  get viewBottom(): number {
    return -this.h / 2 - this.offset;
  }

  /** How far the content is lifted: it falls to show older chats, and stops at both ends. */
  get offset(): number {
    return this.contentBox.y;
  }
  set offset(offset: number) {
    this.moveTo(offset);
    const oldest = this.findChat(this.channel?.maxIndex ?? -1);
    this.isTop = !!oldest && oldest.top < this.viewTop;
    if (oldest && this.isTop) this.moveTo(this.h / 2 - oldest.top);
    // The lower end has the last word: chats that don't fill the view stand at its bottom.
    const newest = this.findChat(0);
    this.isBottom = !!newest && newest.bottom > this.viewBottom;
    if (newest && this.isBottom) this.moveTo(-this.h / 2 - newest.bottom);
  }

  init(channel: ChatChannelData): void {
    const newest = channel.getChatByIndex(0);
    this.recycleAll();
    this.channel = channel;
    if (!newest) return;
    this.entry = ChatItemPool.ins.get();
    this.entry.setData(newest, this);
    this.entry.component.y = (this.entry.component.h - this.h) / 2;
    this.remember(this.entry);
    this.scrollTo(0);
  }

  /** The line of a chat, while it is rendered. */
  findChat(index: number): ChatListItem | undefined {
    let item = this.entry?.end('prev');
    while (item && item.index !== index) item = item.next;
    return item;
  }

  /** Draws a chat again; the older ones make room for it. */
  updateChat(chat: ChatNodeData): void {
    const changed = this.findChat(chat.index);
    if (!changed) return;
    const { bottom } = changed;
    changed.setData(chat, this);
    changed.component.y += bottom - changed.bottom;
    this.posMap.clear();
    for (let item = changed; item.next; item = item.next) item.next.updatePosition(item, 'next');
    this.scrollToY(this.offset);
  }

  /** Brings a chat to the bottom edge. One that was never rendered is looked for first. */
  scrollTo(index: number): void {
    const maxIndex = this.channel?.maxIndex ?? -1;
    const known = this.posMap.get(index);
    if (index < 0 || index > maxIndex) App.log.warn(`滚动位置错误 index: ${index}, totalIndex: ${maxIndex}`);
    else if (known !== undefined) this.scrollToY(known);
    else this.scrollToY(-index * (GUESSED_HEIGHT + ChatScrollConfig.SPACEING_Y), SCROLL_MS, () => this.settleOn(index));
  }

  scrollToY(offset: number, durationMs = 0, onEnd?: () => void): void {
    STween.clearAll(this);
    if (durationMs > 0) STween.to<{ offset: number }>(this, { offset }, durationMs, null, onEnd);
    else this.offset = offset;
  }

  /** "next" lifts the content. */
  scrollBy(direction: ChatDirection, amount: number): void {
    this.scrollToY(this.offset + (direction === 'next' ? 1 : -1) * amount * ChatScrollConfig.MAX_OUT_OFFSET);
  }

  private settleOn(index: number): void {
    const offset = this.posMap.get(index);
    if (offset === undefined) App.log.warn(`没有找到目标节点 index: ${index}`);
    else this.scrollToY(offset, SCROLL_MS);
  }

  private moveTo(offset: number): void {
    this.contentBox.y = offset;
    this.checkIntegrity();
  }

  /** Lines differ in height, so the view is filled by its edges and not by a count. */
  private checkIntegrity(): void {
    this.grow('next', (end) => end.top < this.viewTop);
    this.grow('prev', (end) => end.bottom > this.viewBottom);
  }

  /** What falls out at one end serves at the other, however far the list has jumped. */
  private grow(direction: ChatDirection, hasRoom: (end: ChatListItem) => boolean): void {
    let end = this.entry?.end(direction);
    while (end) {
      this.entry = end;
      this.remember(end);
      this.shed(end, direction === 'next' ? 'prev' : 'next');
      end = hasRoom(end) ? end.render(direction) : undefined;
    }
  }

  private shed(kept: ChatListItem, direction: ChatDirection): void {
    for (let far = kept.end(direction); far !== kept && far.isOut; far = kept.end(direction)) far.recycle();
  }

  private remember(item: ChatListItem): void {
    this.posMap.set(item.index, -this.h / 2 - item.bottom);
  }

  private recycleAll(): void {
    STween.clearAll(this);
    for (let item = this.entry?.end('prev'); item; ) {
      const { next } = item;
      item.recycle();
      item = next;
    }
    this.entry = undefined;
    this.posMap.clear();
  }
}
