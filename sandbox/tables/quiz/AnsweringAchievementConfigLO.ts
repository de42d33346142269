import { rows } from '#tables/core/TableWriter';
import { AnsweringAchievementConfigLO } from '#tables/quiz/AnsweringAchievementConfigLO';

export default rows(AnsweringAchievementConfigLO, [
  { id: 2, rewards: '2_1102_5' },
  { id: 5, rewards: '0_1_50' },
  { id: 8, rewards: '2_1003_1' },
  { id: 10, rewards: '2_1401_1' },
]);
