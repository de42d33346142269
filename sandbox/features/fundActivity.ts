import type { FundContent } from '#features/fund/records';
import { FundTaskConfigLO } from '#tables/fund/FundTaskConfigLO';
import { activityType } from '../game/activityType';
import { FUNDS } from '../tables/fund/funds';
import { finishFirstTasks } from './activity';

const FOR_GOOD = 3650;

const sampleOf = (activityId: number) => FUNDS.find(({ id }) => id === activityId);

/** Funds as activities; `fund.ts` answers their requests. */
export default activityType<FundContent>({
  type: 'FUND_SYS',
  runs: (id, player) => ({ days: sampleOf(id)?.days ?? FOR_GOOD, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({}),
  tasks: {
    type: 'FUND',
    isDaily: true,
    rows: (id) => FundTaskConfigLO.getMulti(['baseId'], [id]).map(({ id, taskId }) => ({ id, eventId: taskId })),
  },
  veteran({ id }, player) {
    const sample = sampleOf(id);
    if (sample?.points) player.give(`3_${id}_${sample.points.ofVeteran}`);
    if (!sample?.paysTasks) finishFirstTasks(player, id, 2);
  },
});
