import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { AnsweringModuleIdx as Idx } from '#net/protocol/AnsweringModuleIdx';
import type { AnsweringCommands } from './records';

/** The requests of the quiz. */
export class AnsweringFacade extends BaseNetModule<AnsweringCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netStartAnswering = this.commandWithReply(Idx.START_ANSWERING, ['type'], new RequestLock());
  readonly netAnswering = this.commandWithReply(Idx.ANSWERING, ['questionId', 'answer'], new RequestLock());
  readonly netSendChat = this.commandWithReply(Idx.SEND_CHAT, ['channelId', 'questionId']);
  readonly netVote = this.commandWithReply(Idx.VOTE, ['helpId', 'answer']);
  readonly netViewVotingInfo = this.commandWithReply(Idx.VIEW_VOTING_INFO, ['helpId']);
  readonly netDrawAchievement = this.commandWithReply(Idx.DRAW_ACHIEVEMENT, ['achievementIds'], new RequestLock());
}
