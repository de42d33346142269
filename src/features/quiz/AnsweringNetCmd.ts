import type { Id } from '#framework/Commands';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { AnsweringModuleIdx as Idx } from '#net/protocol/AnsweringModuleIdx';
import { AnsweringFacade } from './AnsweringFacade';
import { AnsweringModule } from './AnsweringModule';

/** What the player does in the quiz. Only a reply with code 0 reaches the model. */
@SingletonM
export class AnsweringNetCmd extends AnsweringFacade {
  declare static readonly ins: AnsweringNetCmd;

  startAnswering(type: string): void {
    this.netStartAnswering(type, ({ code, content }) => {
      if (code === 0 && content) AnsweringModule.ins.startAnsweringHandler(content);
    });
  }

  answering(questionId: number, answer: string): void {
    this.netAnswering(questionId, answer, ({ code, content }) => {
      if (code === 0 && content) AnsweringModule.ins.answeringHandler(questionId, content, answer);
    });
  }

  drawAchievement(achievementIds: number[]): void {
    this.netDrawAchievement(achievementIds, ({ code, content }) => {
      if (code === 0) AnsweringModule.ins.drawAchievementHandler(achievementIds, content);
    });
  }

  sendChat(channelId: number, questionId: number): void {
    this.netSendChat(channelId, questionId);
  }

  vote(helpId: Id, answer: string): void {
    this.netVote(helpId, answer);
  }

  viewVotingInfo(helpId: Id): void {
    this.netViewVotingInfo(helpId);
  }

  /** The model knows the end by its own clock. */
  @PushNetCmd(Idx.PUSH_FINISH_ANSWERING)
  pushPushFinish(): void {}
}
