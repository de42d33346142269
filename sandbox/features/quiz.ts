import { SUBJECTS } from '#features/quiz/AnsweringHelper';
import type { AnsweringCommands, AnsweringRecord } from '#features/quiz/records';
import { AnsweringModuleIdx as Idx } from '#net/protocol/AnsweringModuleIdx';
import { AnsweringAchievementConfigLO } from '#tables/quiz/AnsweringAchievementConfigLO';
import { AnsweringQuestionConfigLO } from '#tables/quiz/AnsweringQuestionConfigLO';
import { AnsweringRankRewardConfigLO } from '#tables/quiz/AnsweringRankRewardConfigLO';
import { RankingConfigLO } from '#tables/ranking/RankingConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { defineRanking } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { QUESTIONS } from '../tables/quiz/questions';
import { mailUnclaimed } from './mail';

const CONSOLATION = '0_0_2000';

interface Quiz extends AnsweringRecord {
  surplusQuestions: number[];
  drawIds: number[];
  subject: string;
}

const newQuiz = (): Quiz => ({
  dailyScore: 0,
  totalAnsweringNum: 0,
  surplusQuestions: [],
  drawIds: [],
  answeredToday: false,
  startAnswerTime: null,
  subject: '',
});

/** The achievements for the questions of the day that the player has reached and not taken. */
const achievementsDue = ({ totalAnsweringNum, drawIds }: Quiz) =>
  AnsweringAchievementConfigLO.getAll().filter(({ id }) => id <= totalAnsweringNum && !drawIds.includes(id));

const notHere = () => refuse(ErrorCode.NOT_HERE);

const quiz = feature<Quiz, AnsweringCommands>({
  module: Idx.MODULE,
  state: newQuiz,
  loginData: ({ subject, ...record }): AnsweringRecord => record,
  stages: {
    quizOver(state) {
      Object.assign(state, {
        subject: SUBJECTS[0],
        answeredToday: true,
        dailyScore: 81,
        totalAnsweringNum: 10,
        drawIds: [2],
      });
    },
  },
  newDay(state, player) {
    mailPlaceReward(player, {
      type: state.subject,
      rows: AnsweringRankRewardConfigLO.getMulti(['type'], [state.subject]),
      title: '江湖问答放榜',
      greeting: `昨日${RankingConfigLO.get(state.subject)?.name ?? ''}，少侠名列`,
    });
    mailUnclaimed(player, '江湖问答奖励', achievementsDue(state));
    Object.assign(state, newQuiz());
  },
  answers: {
    [Idx.START_ANSWERING](state, { type }, player) {
      if (state.answeredToday) refuse('今日已经答过题了');
      const questionIds = QUESTIONS.filter(({ subject }) => subject === type).map(({ id }) => id);
      const answerStartTime = player.world.now();
      Object.assign(state, {
        subject: type,
        answeredToday: true,
        surplusQuestions: questionIds,
        startAnswerTime: answerStartTime,
      });
      return { questionIds, answerStartTime };
    },
    [Idx.ANSWERING](state, { questionId, answer }, player) {
      const row = AnsweringQuestionConfigLO.get(questionId);
      if (!row || state.surplusQuestions[0] !== questionId) return refuse(ErrorCode.NOT_FOUND);
      const answerResult = answer === row.answer;
      state.surplusQuestions = state.surplusQuestions.slice(1);
      state.totalAnsweringNum++;
      if (answerResult) state.dailyScore += row.score;
      player.tell('QUIZ_ANSWER');
      return { answerResult, rewardResults: player.give(answerResult ? row.preRewards : CONSOLATION) };
    },
    [Idx.DRAW_ACHIEVEMENT](state, { achievementIds }, player) {
      const due = achievementsDue(state).filter(({ id }) => achievementIds.includes(id));
      if (due.length < achievementIds.length) refuse('奖励不可领取');
      state.drawIds.push(...achievementIds);
      return due.flatMap(({ rewards }) => player.give(rewards));
    },
    [Idx.SEND_CHAT]: notHere,
    [Idx.VOTE]: notHere,
    [Idx.VIEW_VOTING_INFO]: notHere,
  },
});
export default quiz;

for (const type of SUBJECTS) {
  defineRanking(type, {
    top: 100,
    own(player) {
      const { subject, dailyScore } = player.stateOf(quiz);
      return subject === type ? dailyScore : 0;
    },
  });
}
