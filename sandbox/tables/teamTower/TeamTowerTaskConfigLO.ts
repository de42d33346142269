import { rows } from '#tables/core/TableWriter';
import { TeamTowerTaskConfigLO } from '#tables/teamTower/TeamTowerTaskConfigLO';

const TIMES = [1, 3, 6, 10, 15, 20];

const tasks = (firstId: number, isCaptainId: boolean, titleOf: (times: number) => string) =>
  TIMES.map((times, index) => ({
    id: firstId + index,
    isCaptainId,
    times,
    title: titleOf(times),
    rewardList: `0_1_${20 + 10 * index},2_1001_${5 + 5 * index}`,
  }));

export default rows(TeamTowerTaskConfigLO, [
  ...tasks(1, true, (times) => `作为队长攻破${times}座水寨`),
  ...tasks(101, false, (times) => `协助他人攻破${times}座水寨`),
]);
