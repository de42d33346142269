import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { AnsweringModuleIdx as Idx } from '#net/protocol/AnsweringModuleIdx';
import { AnsweringFacade } from './AnsweringFacade';
import { AnsweringModule } from './AnsweringModule';

/** What the player does in the quiz. Only a reply with code 0 reaches the model. */
@SingletonM
export class AnsweringNetCmd extends AnsweringFacade {
  declare static readonly ins: AnsweringNetCmd;

  startAnswering(type: string): void {
    this.netStartAnswering(type, (start) => {
      if (!start) return;
      // The player may have tapped another subject since.
      AnsweringModule.ins.checkRankType(type);
      AnsweringModule.ins.startAnsweringHandler(start);
    });
  }

  answering(questionId: number, answer: string): void {
    this.netAnswering(questionId, answer, (verdict) => {
      if (verdict) AnsweringModule.ins.answeringHandler(questionId, verdict, answer);
    });
  }

  drawAchievement(achievementIds: number[]): void {
    this.netDrawAchievement(achievementIds, (rewards) =>
      AnsweringModule.ins.drawAchievementHandler(achievementIds, rewards),
    );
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
