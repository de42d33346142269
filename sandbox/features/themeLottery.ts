import type { ThemeCommands, ThemeInfo } from '#features/lottery/theme/records';
import { ActivityModuleIdx } from '#net/protocol/ActivityModuleIdx';
import { LotteryNewThemeModuleIdx as Idx } from '#net/protocol/LotteryNewThemeModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { LotteryNewThemeConfigLO } from '#tables/lottery/LotteryNewThemeConfigLO';
import { LotteryNewThemeRewardConfigLO } from '#tables/lottery/LotteryNewThemeRewardConfigLO';
import { anyByWeight } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { activityOf } from './activity';
import themeLottery from './themeLotteryActivity';

type Theme = TableRow<typeof LotteryNewThemeConfigLO>;

/** In the client's order: free, gold, item. */
function pay(theme: Theme, info: ThemeInfo, times: number, player: Player) {
  if (times === 1 && info.dailyFreeTimes < theme.freeTimes) {
    info.dailyFreeTimes++;
    return [];
  }
  if (info.dailyGoldLotteryTimes + times > theme.goldLotteryTimes) return player.take(theme.costItemList, times);
  try {
    const costs = player.take(theme.goldCostList, times);
    info.dailyGoldLotteryTimes += times;
    return costs;
  } catch {
    // Too little gold.
    return player.take(theme.costItemList, times);
  }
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
      const theme = LotteryNewThemeConfigLO.get(activityId) ?? refuse(ErrorCode.NOT_FOUND);
      const grand = LotteryNewThemeRewardConfigLO.get(info.grandId ?? 0) ?? refuse('请先选择大奖');
      const others = LotteryNewThemeRewardConfigLO.getMulti(['poolId'], [theme.poolId]).filter((row) => !row.isGrand);
      const costs = pay(theme, info, times, player);
      const drawn = Array.from({ length: times }, () => {
        const row = ++info.times >= grand.most ? grand : anyByWeight([grand, ...others], ({ pro }) => pro);
        if (row === grand) info.times = 0;
        return row;
      });
      info.lotteryTimes += times;
      player.tell('THEME_DRAW', times);
      const records = drawn.map(({ rewards }) => ({ name: player.name, rewards: player.give(rewards) }));
      content.records = [...[...records].reverse(), ...content.records].slice(0, theme.recordLimit);
      player.push(ActivityModuleIdx.MODULE, ActivityModuleIdx.PUSH_GLOBAL_INFO_CHANGE, { [activityId]: records });
      return { costs, rewards: records.flatMap(({ rewards }) => rewards), addition: info };
    },
  },
});
