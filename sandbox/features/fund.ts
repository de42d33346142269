import type { FundBought, FundCommands, FundTaskDrawn } from '#features/fund/records';
import { ActivityModuleIdx } from '#net/protocol/ActivityModuleIdx';
import { FundModuleIdx as Idx } from '#net/protocol/FundModuleIdx';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import fundActivity, { finishedTasks, levelsDue } from '../activities/fundActivity';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { FUNDS } from '../tables/fund/funds';
import { activityOf, isRunning } from './activity';
import { placeOrder } from './order';
import { drawTasks } from './task';

const SELF_PAYING = FUNDS.filter(({ paysTasks }) => paysTasks);

function find(baseId: number, player: Player) {
  const base = FundBaseConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);
  return { base, content: activityOf(player, fundActivity, base.activityId).content };
}

export default feature<undefined, FundCommands>({
  module: Idx.MODULE,
  hears(_state, { what }, player) {
    const counting = SELF_PAYING.filter((fund) => fund.tasks?.some(({ counts }) => counts === what));
    for (const { id, rewards } of counting.flatMap((fund) => finishedTasks(fund.id, player))) {
      drawTasks(player, 'FUND', [id]);
      player.push(ActivityModuleIdx.MODULE, ActivityModuleIdx.PUSH_ACTIVITY_REWARD, player.give(rewards));
      player.push(Idx.MODULE, Idx.PUSH_DRAW_TASK_REWARD, { taskId: id } satisfies FundTaskDrawn);
    }
  },
  answers: {
    [Idx.BUY_FUND](_state, { baseId }, player) {
      const { base, content } = find(baseId, player);
      if (content.chargeStatus) refuse('基金已购买');
      const deliver = () => {
        content.chargeStatus = true;
        const bought: FundBought = { configId: base.id, rewardResults: player.give(base.buyRewards) };
        player.push(Idx.MODULE, Idx.PUSH_BUY_FUND, bought);
      };
      return placeOrder(player, base.chargeId, deliver, 1, () => isRunning(player, base.activityId));
    },
    [Idx.DRAW_REWARD](_state, { baseId }, player) {
      const { base, content } = find(baseId, player);
      const { free, paid } = levelsDue(base, content, player);
      if (free.length + paid.length === 0) refuse('暂无可领取的奖励');

      const frees = free.map(({ id }) => id);
      const charges = paid.map(({ id }) => id);
      content.frees = [...(content.frees ?? []), ...frees];
      content.charges = [...(content.charges ?? []), ...charges];
      player.tell('FUND_DRAW');
      const rewards = [...paid.map((it) => it.chargeRewards), ...free.map((it) => it.freeRewards)];
      return { frees, charges, rewardResults: giveAll(player, rewards) };
    },
    [Idx.DRAW_TASK](_state, { activityId, taskId }, player) {
      const drawn = finishedTasks(activityId, player).filter(({ id }) => id === (taskId ?? id));
      drawTasks(
        player,
        'FUND',
        drawn.map(({ id }) => id),
      );
      return giveAll(
        player,
        drawn.map(({ rewards }) => rewards),
      );
    },
  },
});
