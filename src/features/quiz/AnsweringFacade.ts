import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { AnsweringModuleIdx as Idx } from '#net/protocol/AnsweringModuleIdx';
import type { AnsweringCommands } from './records';

/** The requests of the quiz. */
export class AnsweringFacade extends BaseNetModule<AnsweringCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netStartAnswering = this.command(Idx.START_ANSWERING, ['type'], new RequestLock());
  readonly netAnswering = this.command(Idx.ANSWERING, ['questionId', 'answer'], new RequestLock());
  readonly netSendChat = this.command(Idx.SEND_CHAT, ['channelId', 'questionId']);
  readonly netVote = this.command(Idx.VOTE, ['helpId', 'answer']);
  readonly netViewVotingInfo = this.command(Idx.VIEW_VOTING_INFO, ['helpId']);
  readonly netDrawAchievement = this.command(Idx.DRAW_ACHIEVEMENT, ['achievementIds'], new RequestLock());
}
