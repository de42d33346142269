import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { ChatModuleIdx as Idx } from '#net/protocol/ChatModuleIdx';
import type { ChatCommands } from './records';

/** The requests of the chat. */
export class ChatFacade extends BaseNetModule<ChatCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netSend = this.command(Idx.COMMAND_SEND, ['message', 'other']);
  readonly netSendCardMsg = this.command(Idx.COMMAND_SEND_CARD_MSG, ['type', 'channelId', 'params']);
  readonly netGetChatRecord = this.question(Idx.GET_CHAT_RECORD, ['targetType']);
  readonly netShow = this.command(Idx.COMMAND_SHOW, ['item']);
  readonly netCleanOffline = this.command(Idx.COMMAND_CLEAN_OFFLINE);
  readonly netEntryScene = this.command(Idx.ENTRY_SCENE, ['type']);
  readonly netExistScene = this.command(Idx.EXIST_SCENE, ['type']);
  readonly netLike = this.command(Idx.COMMAND_LIKE, ['channel', 'contentId']);
}
