import { SocialityModule } from '#features/friends/SocialityModule';
import { PostMgr } from '#features/notice/PostMgr';
import { FREE_TEXT_ID, type Notice, type PostValues } from '#features/notice/records';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { lateModel } from '#model/lateModel';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { ChatModuleIdx } from '#net/protocol/ChatModuleIdx';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { PostLO } from '#tables/chat/PostLO';
import { ChatChannelVo } from './ChatChannelVo';
import { ChatMgr } from './ChatMgr';
import { ChatMsg } from './ChatMsg';
import { ChatNetCmd } from './ChatNetCmd';
import { ChatReg } from './ChatReg';
import { type ChatEntry, type ChatRecord, ChatTargetType, ChatType } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    ChatModule: ChatModule;
  }
}

/** How many messages of a frame, or notices for one channel, are kept: the newest. */
const BATCH_LIMIT = 20;
const VIEW_TIME_KEY = 'CHAT_AT_VIEW_TIME';
/** How long the history waits for the blacklist, which may have been refused. */
const BLACKLIST_MS = 1000;
const OLD_MS = 3000;

/** What the text of a notice is made of when it brings none. */
export interface ParseData {
  template?: string;
  needSaveData?: unknown;
  postType?: number;
  data?: PostValues;
}

/** A notice has its `parseData`. */
interface Line {
  record: ChatRecord;
  parseData?: ParseData;
}

/** The lines of every channel. They come from the history, from pushes and from notices, and stay in memory only. */
@MVCRegister('ChatModule')
export class ChatModule extends BaseModule {
  declare static readonly ins: ChatModule;
  static override readonly moduleId = ChatModuleIdx.MODULE;

  unreadNum = 0;
  /** The window is open: what comes now counts as seen. */
  isBeingRead = false;
  private readonly channels = new Map<number, ChatChannelVo>();
  private readonly spars = new Map<string, ChatEntry>();
  private lastIndex = 0;
  /** What has come in this frame. */
  private batch: Line[] = [];

  /** After a reconnection the lines stay until the history replaces them. */
  override onInit(): void {
    for (const row of ChannelConfigLO.getAll()) {
      if (!this.channels.has(row.id)) this.channels.set(row.id, new ChatChannelVo(row));
    }
  }

  override onEnterGame(): void {
    void this.loadHistory();
  }

  /** The server time up to which the player has seen the chat. It only moves forward. */
  get viewTime(): number {
    return App.storage.getNumber(VIEW_TIME_KEY);
  }
  set viewTime(time: number) {
    if (time > this.viewTime) App.storage.set(VIEW_TIME_KEY, time);
  }

  get hasGuild(): boolean {
    return lateModel('CorpsModule')?.hasCrops ?? false;
  }

  /** The channels that the player may choose now, in their order. */
  get showChannels(): ChatChannelVo[] {
    const offered = [...this.channels.values()].filter((channel) => channel.lo.isChannel && channel.checkOpen());
    return offered.sort((a, b) => a.lo.index - b.lo.index);
  }

  fineChannelData(channelId: number): ChatChannelVo | undefined {
    return this.showChannels.find(({ id }) => id === channelId);
  }

  /** Oldest first. */
  getChannelData(channelId: number): readonly ChatEntry[] {
    return this.channels.get(channelId)?.entries ?? [];
  }

  /** The newest entry that fits into one plain line. */
  getRecentlyChat(): ChatEntry | undefined {
    return this.newestOf([...this.channels.values()]);
  }

  getRecentlyChatExceptActivity(): ChatEntry | undefined {
    return this.newestOf([...this.channels.values()].filter((channel) => !channel.isActivity));
  }

  isHTML(text: string): boolean {
    return /<[a-z][\s\S]*>/.test(text);
  }

  pushChat(record: ChatRecord): void {
    if (!isBlacklisted(record)) this.queue({ record });
  }

  /** A notice as a line. Without a text it is made from `parseData`. */
  sendMsgToChannel(content: string, channel: number, sender?: Partial<PlayerBaseVo>, parseData: ParseData = {}): void {
    this.queue({ record: { id: sender?.id, name: sender?.name, channel, content, date: TimerMgr.time }, parseData });
  }

  onRecivePost({ id, content, contentTxt, channel }: Notice): void {
    const data = content ?? (id === FREE_TEXT_ID && contentTxt ? { content: [contentTxt] } : {});
    PostMgr.ins.getDataFromPost(`${id}`, data, false, contentTxt ?? '', channel);
  }

  /** Muted players lose their lines; these don't come back. */
  resetBlockPlayers(ids: readonly Id[], block: boolean): void {
    const names = (id: Id | null | undefined) => ids.some((each) => isSameId(id, each));
    if (names(PlayerModule.ins.id)) PlayerModule.ins.resetBlockState(block);
    if (!block) return;
    this.batch = this.batch.filter(({ record }) => !names(record.id));
    this.dropEntries(({ source }) => names(source.id));
    this.updateModel(ChatMsg.CHAT_PUSH_BLOCK);
  }

  /** Empties the channels of a `ChatTargetType`, as when the player leaves the guild. */
  clearChatDataByChannel(targetType: string): void {
    this.dropEntries(({ channel }) => channel.lo.targetType === targetType);
    this.updateModel(ChatMsg.CHAT_UPDATE_CHATMSG);
  }

  updateSparChatDataState(sparId: Id): void {
    const entry = this.spars.get(`${sparId}`);
    if (entry) this.updateModel(ChatMsg.CHAT_UPDATE_CHATMSG, entry);
  }

  clearUnreadNum(): void {
    this.unreadNum = 0;
    this.updateModel(ChatMsg.CHAT_UNREAD_MSG);
  }

  private async loadHistory(): Promise<void> {
    const blacklist = SocialityModule.ins.getBlackList().then(() => this.dropBlacklisted());
    await Promise.race([blacklist, TimeWaitFor.WaitForMS(BLACKLIST_MS)]);
    const targets = this.hasGuild ? [ChatTargetType.ALL, ChatTargetType.CORPS] : [ChatTargetType.ALL];
    const ask = (target: ChatTargetType) => ChatNetCmd.ins.getChatRecord(target);
    const askedAt = hostSources.steady();
    let histories = await Promise.all(targets.map(ask));
    // While one history was refused and asked for again, the other has grown old: it lacks what has been said since.
    if (hostSources.steady() - askedAt > OLD_MS) {
      histories = await Promise.all(targets.map((target, at) => histories[at] && ask(target)));
    }
    if (histories.every((history) => !history)) return;
    const refused = targets.filter((_, at) => !histories[at]);
    const records = histories.flatMap((history) => history ?? []);
    if (targets.length > 1) records.sort((a, b) => a.date - b.date);
    this.dropEntries(({ channel }) => !refused.includes(historyOf(channel)));
    this.clearUnreadNum();
    this.batch = records.flatMap(linesOfHistory);
    this.saveBatch(false);
    this.updateModel(ChatMsg.CHAT_UPDATE_CHATMSG);
  }

  /** Drops what blacklisted players said before the blacklist came. Notices stay: they may name anybody. */
  private dropBlacklisted(): void {
    this.batch = this.batch.filter(({ record, parseData }) => parseData || !isBlacklisted(record));
    this.dropEntries(({ source, isPost }) => !isPost && isBlacklisted(source));
    this.updateModel(ChatMsg.CHAT_PUSH_BLOCK);
  }

  private queue(line: Line): void {
    this.batch.push(line);
    this.timer.callLater(this, this.saveBatch);
  }

  private saveBatch(notify = true): void {
    for (const { record, parseData } of newestLines(this.batch.splice(0))) {
      if (!parseData) record.content = ChatMgr.ins.replaceMessage(record.content ?? '');
      else
        record.content ||= PostMgr.ins.translatePost(parseData.needSaveData, parseData.template ?? '', parseData.data);
      const content = ChatMgr.ins.buildTextChat(record, !!parseData);
      const line = { content, source: record, isPost: !!parseData, postType: parseData?.postType };
      for (const id of this.channels.get(record.channel)?.copyIds ?? []) this.saveChat(line, id, notify);
    }
  }

  private saveChat(line: Omit<ChatEntry, 'index' | 'channel'>, channelId: number, notify: boolean): void {
    const channel = this.channels.get(channelId);
    if (!channel) return;
    const { type, params, date } = line.source;
    if (type === ChatType.SPAR_FINISH && params) {
      const card = this.spars.get(`${params['id']}`);
      if (card) Object.assign(card.source, { type, params });
      ChatReg.ins.spar?.onSparFinish();
      return;
    }
    const entry = { ...line, channel, index: ++this.lastIndex };
    channel.add(entry);
    if (type === ChatType.SPAR && params) this.spars.set(`${params['id']}`, entry);
    if (notify) this.updateModel(ChatMsg.CHAT_UPDATE_CHATMSG, entry);
    if (this.isBeingRead) this.viewTime = date;
    else if (date > this.viewTime) {
      this.unreadNum++;
      this.updateModel(ChatMsg.CHAT_UNREAD_MSG);
    }
  }

  private dropEntries(isDropped: (entry: ChatEntry) => boolean): void {
    for (const channel of this.channels.values()) channel.entries = channel.entries.filter((each) => !isDropped(each));
    for (const [id, entry] of this.spars) if (isDropped(entry)) this.spars.delete(id);
  }

  private newestOf(channels: readonly ChatChannelVo[]): ChatEntry | undefined {
    let newest: ChatEntry | undefined;
    for (const { entries } of channels) {
      for (let at = entries.length - 1; at >= 0; at--) {
        const entry = entries[at];
        if (!entry || (newest && entry.index < newest.index)) break;
        if (ChatMgr.ins.checkIsFace(entry.source.content) || !this.isHTML(entry.content)) newest = entry;
      }
    }
    return newest;
  }
}

/** The guild's channels have a history of their own, all others share one. */
const historyOf = ({ lo }: ChatChannelVo) =>
  lo.targetType === ChatTargetType.CORPS ? ChatTargetType.CORPS : ChatTargetType.ALL;

function isBlacklisted({ id }: ChatRecord): boolean {
  return !!id && SocialityModule.ins.isInBlackList(id);
}

function linesOfHistory(record: ChatRecord): Line[] {
  if (record.type !== ChatType.POST) return isBlacklisted(record) ? [] : [{ record }];
  const row = PostLO.get(record.postId ?? 0);
  return [{ record, parseData: { template: row?.template, postType: row?.type, data: record.params ?? {} } }];
}

/** Messages share one limit; the notices of each channel have their own. */
function newestLines(lines: Line[]): Line[] {
  const counts = new Map<number | null, number>();
  const fits = ({ record, parseData }: Line) => {
    const key = parseData ? record.channel : null;
    const count = (counts.get(key) ?? 0) + 1;
    counts.set(key, count);
    return count <= BATCH_LIMIT;
  };
  return lines.reverse().filter(fits).reverse();
}
