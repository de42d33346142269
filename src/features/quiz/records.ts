import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { AnsweringModuleIdx as Idx } from '#net/protocol/AnsweringModuleIdx';

/** Today's quiz; the login data. */
export interface AnsweringRecord {
  dailyScore: number;
  /** All answers, right or wrong. */
  totalAnsweringNum: number;
  initiateTime?: number;
  /** The first is the current question. */
  surplusQuestions?: number[] | null;
  drawIds?: number[];
  answeredToday: boolean;
  startAnswerTime?: number | null;
}

export interface QuizStart {
  questionIds: number[];
  answerStartTime: number;
}

export interface AnswerVerdict {
  answerResult: boolean;
  rewardResults: RewardRecord[];
}

export interface AnsweringCommands {
  [Idx.START_ANSWERING](args: { type: string }): QuizStart;
  [Idx.ANSWERING](args: { questionId: number; answer: string }): AnswerVerdict;
  [Idx.SEND_CHAT](args: { channelId: number; questionId: number }): void;
  [Idx.VOTE](args: { helpId: Id; answer: string }): void;
  [Idx.VIEW_VOTING_INFO](args: { helpId: Id }): void;
  [Idx.DRAW_ACHIEVEMENT](args: { achievementIds: number[] }): RewardRecord[];
}
