import type { LoulanCommands } from '#features/themedEvents/loulan/hunt/records';
import { LoulanLotteryModuleIdx as Idx } from '#net/protocol/LoulanLotteryModuleIdx';
import { LotteryGrandConfigLO } from '#tables/loulan/LotteryGrandConfigLO';
import { LotteryGrandRewardConfigLO } from '#tables/loulan/LotteryGrandRewardConfigLO';
import lotteryGrand, { tellAllOfFinds } from '../activities/lotteryGrand';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { activityOf } from './activity';
import { drawFromPool } from './themeLottery';

export default feature<undefined, LoulanCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.SELECT_GRAND](_state, { activityId, grandId }, player) {
      const { info } = activityOf(player, lotteryGrand, activityId).content;
      if (!LotteryGrandRewardConfigLO.get(grandId)?.isGrand) refuse(ErrorCode.NOT_FOUND);
      Object.assign(info, { grandId, select: true });
      return bare(0);
    },
    [Idx.LOTTERY](_state, { activityId, times }, player) {
      const hunt = activityOf(player, lotteryGrand, activityId);
      const { info } = hunt.content;
      const config = LotteryGrandConfigLO.get(activityId) ?? refuse(ErrorCode.NOT_FOUND);
      const pool = LotteryGrandRewardConfigLO.getMulti(['poolId'], [config.poolId]);
      const { costs, drawn } = drawFromPool({ config, pool, info, times }, player);
      player.tell('LOULAN_DRAW', times);
      const rewards = drawn.flatMap((row) => player.give(row.rewards));
      const finds = rewards.map(({ type, code, amount }) => ({
        name: player.name,
        rewardType: type,
        code: Number(code),
        amount,
      }));
      tellAllOfFinds(hunt.id, finds, player.world);
      return { costs, rewards, addition: info };
    },
  },
});
