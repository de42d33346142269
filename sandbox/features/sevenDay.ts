import type { GiftPush, SevenDayCommands } from '#features/sevenDay/records';
import { SevenDayModuleIdx as Idx } from '#net/protocol/SevenDayModuleIdx';
import { SevenDayConfigLO } from '#tables/sevenDay/SevenDayConfigLO';
import { SevenDayRewardsConfigLO } from '#tables/sevenDay/SevenDayRewardsConfigLO';
import { SevenDayStageConfigLO } from '#tables/sevenDay/SevenDayStageConfigLO';
import { SevenDayTaskConfigLO } from '#tables/sevenDay/SevenDayTaskConfigLO';
import sevenDays, { SEVEN_DAY_TASK } from '../activities/sevenDayActivity';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { activityOf } from './activity';
import { placeOrder } from './order';
import playerFeature from './player';
import { drawTasks } from './task';

function eventOf(player: Player, { baseId }: { baseId: number }) {
  const config = SevenDayConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);
  return activityOf(player, sevenDays, config.activityId).content;
}

function payTasks(player: Player, taskIds: readonly number[]) {
  const tasks = taskIds.map((id) => SevenDayTaskConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND));
  drawTasks(player, SEVEN_DAY_TASK, taskIds);
  for (const task of tasks) eventOf(player, task).nowScore += task.score;
  return tasks.flatMap(({ rewards }) => player.give(rewards));
}

/** The gift, while it is on sale, and the way to count it. */
function saleOf(player: Player, rewardId: number) {
  const gift = SevenDayRewardsConfigLO.get(rewardId) ?? refuse(ErrorCode.NOT_FOUND);
  const { rewardMap, money } = eventOf(player, gift);
  const reached = gift.type === 'VIP_LEVEL' ? player.stateOf(playerFeature).playerVo.vip : money;
  if (gift.type && reached < Number(gift.content)) refuse('未达到购买条件');
  if ((rewardMap[rewardId] ?? 0) >= gift.limitTimes) refuse('购买次数不足');
  const count = () => {
    rewardMap[rewardId] = (rewardMap[rewardId] ?? 0) + 1;
  };
  return { gift, count };
}

export default feature<undefined, SevenDayCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.DRAW_TASK_REWARD]: (_state, { taskId }, player) => payTasks(player, [taskId]),
    [Idx.ONE_KEY_DRAW_TASK]: (_state, { taskIds }, player) => ({ rewardResult: payTasks(player, taskIds) }),
    [Idx.DRAW_STAGE_REWARD](_state, { stageId }, player) {
      const stage = SevenDayStageConfigLO.get(stageId) ?? refuse(ErrorCode.NOT_FOUND);
      const { nowScore, stageSet } = eventOf(player, stage);
      if (nowScore < stage.needScore || stageSet.includes(stageId)) refuse(ErrorCode.FAILED);
      stageSet.push(stageId);
      return player.give(stage.rewards);
    },
    [Idx.PURCHASE](_state, { rewardId }, player) {
      const { gift, count } = saleOf(player, rewardId);
      if (gift.chargeId) refuse(ErrorCode.FAILED);
      const traded = player.trade(gift.costItems, gift.rewards);
      count();
      return traded;
    },
    [Idx.BUY_GIFT](_state, { rewardId }, player) {
      const { gift, count } = saleOf(player, rewardId);
      return placeOrder(player, gift.chargeId, () => {
        count();
        player.push(Idx.MODULE, Idx.PUSH_BUY_GIFT, {
          rewardId,
          rewardResult: player.give(gift.rewards),
        } satisfies GiftPush);
      });
    },
  },
});
