import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { ChatEntry } from './records';

type ChannelRow = TableRow<typeof ChannelConfigLO>;

/** A channel with the entries that it keeps. */
export class ChatChannelVo {
  /** Oldest first. */
  entries: ChatEntry[] = [];
  /** The channels that keep a copy of what is said here. */
  readonly copyIds: readonly number[];

  constructor(readonly lo: ChannelRow) {
    this.copyIds = lo.canUseId ? lo.canUseId.split('|').map(Number) : [];
  }

  get id(): number {
    return this.lo.id;
  }

  get name(): string {
    return this.lo.name;
  }

  get isActivity(): boolean {
    return this.lo.alias === 'activity';
  }

  checkOpen(showTips = false): boolean {
    return ConditionMgr.checkCondition(this.lo.openCondition, showTips);
  }

  add(entry: ChatEntry): void {
    if (this.entries.push(entry) > this.lo.numChatKeep) this.entries.shift();
  }
}
