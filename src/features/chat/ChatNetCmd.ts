import type { Notice } from '#features/notice/records';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { ChatModuleIdx as Idx } from '#net/protocol/ChatModuleIdx';
import { ChatFacade } from './ChatFacade';
import { ChatModule } from './ChatModule';
import { ChatReg } from './ChatReg';
import type { ChatRecord, ChatTargetType, ChatType } from './records';

/** What is said and heard. The player's own line comes back as a push, like any other. */
@SingletonM
export class ChatNetCmd extends ChatFacade {
  declare static readonly ins: ChatNetCmd;

  sendPost(channel: number, content: string, other: Id | null = null): void {
    this.netSend({ channel, content }, other, (reply) => {
      if (reply?.results) RewardModel.ins.writeIn(reply.results);
    });
  }

  sendCardMsg(type: ChatType, channelId: number, params: Record<string, string>, onSent?: () => void): void {
    this.netSendCardMsg(type, channelId, params, onSent);
  }

  /** Undefined when the server refuses. */
  async getChatRecord(targetType: ChatTargetType): Promise<ChatRecord[] | undefined> {
    const answer = await this.netGetChatRecord.ask(targetType);
    return answer && (answer.content ?? []);
  }

  show(message: string, channel: number, itemId: Id, type: string): void {
    this.netShow({ channel, itemId, message, target: null, type });
  }

  handleOffLine(): void {
    this.netCleanOffline();
  }

  @PushNetCmd(Idx.PUSH_CHAT)
  pushChat(record: ChatRecord): void {
    ChatModule.ins.pushChat(record);
  }

  @PushNetCmd(Idx.PUSH_POST)
  pushPost(notice: Notice): void {
    const claimant = ChatReg.ins.claimantOf(notice.id);
    if (claimant) claimant(notice);
    else ChatModule.ins.onRecivePost(notice);
  }

  @PushNetCmd(Idx.PUSH_BLOCK)
  pushPushBlock({ identities, block }: { identities: Id[]; block: boolean }): void {
    ChatModule.ins.resetBlockPlayers(identities, block);
  }

  @PushNetCmd(Idx.PUSH_SHOW)
  pushShow(): void {}

  @PushNetCmd(Idx.PUSH_UPDATE_KEYWORD)
  pushUpdateKeyword(): void {}

  @PushNetCmd(Idx.PUSH_LIKE)
  pushPushLike(): void {}
}
