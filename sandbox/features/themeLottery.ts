import type { GrandConfig, GrandPoolRow } from '#features/lottery/grand/GrandLotteryParser';
import type { GrandInfo } from '#features/lottery/grand/records';
import type { ThemeCommands } from '#features/lottery/theme/records';
import { ActivityModuleIdx } from '#net/protocol/ActivityModuleIdx';
import { LotteryNewThemeModuleIdx as Idx } from '#net/protocol/LotteryNewThemeModuleIdx';
import { LotteryNewThemeConfigLO } from '#tables/lottery/LotteryNewThemeConfigLO';
import { LotteryNewThemeRewardConfigLO } from '#tables/lottery/LotteryNewThemeRewardConfigLO';
import themeLottery from '../activities/themeLotteryActivity';
import { anyByWeight } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { activityOf } from './activity';

/** Pays in the order in which the client does: free draws, gold, items. */
function pay(config: GrandConfig, info: GrandInfo, times: number, player: Player) {
  const { dailyFreeTimes = 0 } = info;
  if (times === 1 && dailyFreeTimes < config.freeTimes) {
    info.dailyFreeTimes = dailyFreeTimes + 1;
    return [];
  }
  if (info.dailyGoldLotteryTimes + times > config.goldLotteryTimes) return player.take(config.costItemList, times);
  try {
    const costs = player.take(config.goldCostList, times);
    info.dailyGoldLotteryTimes += times;
    return costs;
  } catch {
    // There is too little gold, so items pay.
    return player.take(config.costItemList, times);
  }
}

/** Draws from a pool whose grand prize the player has chosen. It is certain after this many draws without it. */
export function drawFromPool<Row extends GrandPoolRow>(
  { config, pool, info, times }: { config: GrandConfig; pool: readonly Row[]; info: GrandInfo; times: number },
  player: Player,
) {
  const grand = pool.find(({ id }) => id === info.grandId) ?? refuse('请先选择大奖');
  const others = pool.filter(({ isGrand }) => !isGrand);
  const costs = pay(config, info, times, player);
  const drawn = Array.from({ length: times }, () => {
    const row = ++info.times >= grand.most ? grand : anyByWeight([grand, ...others], ({ pro }) => pro);
    if (row === grand) info.times = 0;
    return row;
  });
  info.lotteryTimes += times;
  return { costs, drawn };
}

export default feature<undefined, ThemeCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.SELECT_GRAND](_state, { activityId, grandId }, player) {
      const { info } = activityOf(player, themeLottery, activityId).content;
      if (!LotteryNewThemeRewardConfigLO.get(grandId)?.isGrand) refuse(ErrorCode.NOT_FOUND);
      Object.assign(info, { grandId, select: true });
      return bare(0);
    },
    [Idx.LOTTERY](_state, { activityId, times }, player) {
      const { content } = activityOf(player, themeLottery, activityId);
      const { info } = content;
      const config = LotteryNewThemeConfigLO.get(activityId) ?? refuse(ErrorCode.NOT_FOUND);
      const pool = LotteryNewThemeRewardConfigLO.getMulti(['poolId'], [config.poolId]);
      const { costs, drawn } = drawFromPool({ config, pool, info, times }, player);
      player.tell('THEME_DRAW', times);
      const records = drawn.map(({ rewards }) => ({ name: player.name, rewards: player.give(rewards) }));
      content.records = [...[...records].reverse(), ...content.records].slice(0, config.recordLimit);
      player.push(ActivityModuleIdx.MODULE, ActivityModuleIdx.PUSH_GLOBAL_INFO_CHANGE, { [activityId]: records });
      return { costs, rewards: records.flatMap(({ rewards }) => rewards), addition: info };
    },
  },
});
