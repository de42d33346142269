import { component } from '#engine/scene/ClassRegistry';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, list, view } from '#ui/layout/pieces';
import { ChatModule } from '../ChatModule';
import { ChatMsg } from '../ChatMsg';
import { isOwnLine } from '../chatTexts';
import type { ChatEntry } from '../records';
import { ChatLineItem } from './ChatLineItem';

const GAP = 16;
/** A mention among this many of the newest lines is in sight anyway. */
const IN_SIGHT = 4;
/** A list scrolled so near to its end goes on to the newest line. */
const END_SLACK = 48;
const JUMP_MS = 200;
/** How often a list under a finger looks whether it may show what is new. */
const TOUCHED_MS = 100;

const JUMP = { wright: 0, w: 168, h: 72, size: TypeSize.normal, main: true, visible: false };

const ChatListH = bind(
  CBaseView,
  {
    lineList: list(() => ChatLineItem, { gap: GAP, pad: 0, empty: '此间还无人说话' }),
    jumpBox: button('有人@我', { ...JUMP, wtop: 8 }),
    newsBtn: button('有新消息', { ...JUMP, wbottom: 8 }),
    ruler: view(() => ChatLineItem, { x: 0, y: 0, visible: false }),
  },
  { w: 560, h: 720 },
);

/** The lines of one channel. New ones don't disturb a player who is reading older ones: a button leads down to them. */
@component('ChatList')
export class ChatList extends ChatListH {
  private channelId: number | undefined;
  private lines: ChatEntry[] = [];
  /** The line that the jump button leads to. */
  private mention: ChatEntry | undefined;
  private readonly heights = new WeakMap<ChatEntry, number>();

  override onInit(): void {
    this.lineList.sizeHandler = (rect, index) => {
      rect.height = this.heightOf(this.lineList.getItem(index));
    };
    this.lineList.renderHandler = (line, index) => {
      line.setData(line.dataSource);
      if (index === this.lines.length - 1) this.newsBtn.visible = false;
    };
    this.addClick(this.jumpBox, this.jumpToMention);
    this.addClick(this.newsBtn, () => this.lineList.scrollToBottom(JUMP_MS / 1000));
  }

  override regView(): void {
    this.regViewFun(ChatModule.ins, [ChatMsg.CHAT_UPDATE_CHATMSG, ChatMsg.CHAT_PUSH_BLOCK], this.onChange);
  }

  /** Shows its end, and offers the newest mention that the player has not seen. */
  setChannel(channelId: number): void {
    const { viewTime } = ChatModule.ins;
    const isUnseen = ({ source }: ChatEntry) =>
      isSameId(source.chat2Other?.id, PlayerModule.ins.id) && source.date >= viewTime;
    this.channelId = channelId;
    this.mention = ChatModule.ins.getChannelData(channelId).slice(0, -IN_SIGHT).filter(isUnseen).at(-1);
    this.newsBtn.visible = false;
    this.showLines(channelId);
    this.lineList.scrollToBottom(null);
  }

  private onChange(_type: string, entries?: ChatEntry[]): void {
    if (this.channelId === undefined) return;
    // A cleared channel is told without entries, maybe in the same frame as new ones elsewhere.
    const isSameLength = ChatModule.ins.getChannelData(this.channelId).length === this.lines.length;
    if (!isSameLength || !entries?.every(({ channel }) => channel.id !== this.channelId)) this.redraw();
  }

  private redraw(): void {
    const { channelId, lineList, lines: before } = this;
    if (channelId === undefined) return;
    // The line under a finger must not become another player's.
    if (lineList.isTouching) {
      this.timer.once(TOUCHED_MS, this, this.redraw);
      return;
    }
    const isAtEnd = lineList.scrollOffset.y >= lineList.scrollMaxOffset.y - END_SLACK;
    this.showLines(channelId);
    const last = this.lines.at(-1);
    const hasNews = !!last && !before.includes(last);
    if (isAtEnd || (hasNews && isOwnLine(last))) {
      lineList.scrollToBottom(null);
    } else {
      lineList.scrollBy(0, -this.heightAbove(this.lines[0], before));
      this.newsBtn.visible ||= hasNews;
    }
  }

  /** The height of the oldest lines that have made room for new ones. */
  private heightAbove(first: ChatEntry | undefined, lines: readonly ChatEntry[]): number {
    const gone = first && lines.includes(first) ? lines.slice(0, lines.indexOf(first)) : [];
    return gone.reduce((sum, entry) => sum + this.heightOf(entry) + GAP, 0);
  }

  private showLines(channelId: number): void {
    this.lines = [...ChatModule.ins.getChannelData(channelId)].sort((a, b) => a.source.date - b.source.date);
    this.lineList.array = this.lines;
    this.jumpBox.visible = !!this.mention && this.lines.includes(this.mention);
  }

  private heightOf(entry: ChatEntry): number {
    const height = this.heights.get(entry) ?? this.ruler.measure(entry);
    this.heights.set(entry, height);
    return height;
  }

  private jumpToMention(): void {
    const { mention } = this;
    if (!mention) return;
    const indexOfMention = () => this.lines.indexOf(mention);
    this.mention = undefined;
    this.jumpBox.visible = false;
    this.lineList.tweenTo(indexOfMention(), JUMP_MS);
    this.timer.once(JUMP_MS, this, () =>
      this.lineList.getCell(indexOfMention())?.getComponent(ChatLineItem)?.flicker(),
    );
  }
}
