import type { BoardRecord, CellMap, Landing, RichManCommands } from '#features/themedEvents/diceBoard/records';
import { hostSources } from '#framework/core/hostSources';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { RichManModuleIdx as Idx } from '#net/protocol/RichManModuleIdx';
import { RichManFundConfigLO } from '#tables/diceBoard/RichManFundConfigLO';
import { RichManRewardPoolLO } from '#tables/diceBoard/RichManRewardPoolLO';
import { RichManSettingLO } from '#tables/diceBoard/RichManSettingLO';
import diceEvent, { boxesDue, lapsOf, newMap } from '../activities/richManActivity';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, items, merged, type Things } from '../game/records';
import { DICE_BOARD } from '../tables/diceBoard/activities';
import { activityOf } from './activity';

/** Cells that send the figure on, and how far. */
const FORWARD: Readonly<Record<number, number>> = { 8: 2, 20: 3, 31: 4 };

const eventOf = (player: Player, id: Id) => activityOf(player, diceEvent, id);

/** For plays: the points of the next dice. */
export function loadDice(player: Player, ...points: number[]): void {
  eventOf(player, DICE_BOARD).content.nextPoints = points;
}

/** Walks the figure on, and takes along what lies on the cells that it comes to. */
function walk(id: number, board: BoardRecord, cells: number, maps: CellMap[], found: Things[]): Landing | null {
  const cellCount = board.mapInfo.length;
  for (let step = 0; step < cells; step++) {
    board.stepNum++;
    if (board.stepNum % cellCount === 0) {
      board.mapInfo = newMap(id);
      maps.push(board.mapInfo);
    }
    const thing = RichManRewardPoolLO.get(board.mapInfo[board.stepNum % cellCount] ?? 0);
    if (thing) found.push(thing.reward);
  }
  const farther = FORWARD[board.stepNum % cellCount];
  return farther ? { type: 'FORWARD', content: `${farther}` } : null;
}

export default feature<undefined, RichManCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.GET_INFO]: (_state, { activityId }, player) => eventOf(player, activityId).content.board,
    [Idx.THROW_DICE](_state, { promotionId, amount }, player) {
      const { id, content } = eventOf(player, promotionId);
      const { board, nextPoints } = content;
      const setting = RichManSettingLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
      const free = Math.min(amount, Math.max(0, setting.freeNum - board.useFreeNum));
      const costItemResults = amount > free ? player.take(items(setting.diceCode, amount - free)) : [];
      board.useFreeNum += free;
      board.useChargeNum += amount - free;
      const maps: CellMap[] = [];
      const found: Things[] = [];
      const contents: (Landing | null)[] = [];
      const randoms = Array.from({ length: amount }, () => {
        const points = nextPoints.shift() ?? 1 + Math.floor(hostSources.random() * 6);
        let landing = walk(id, board, points, maps, found);
        contents.push(landing);
        while (landing) {
          landing = walk(id, board, Number(landing.content), maps, found);
          contents.push(landing);
        }
        return points;
      });
      player.tell('DICE_THROW', amount);
      return {
        randoms,
        contents,
        change: maps.length > 0,
        changeMaps: maps,
        useFreeNum: board.useFreeNum,
        useChargeNum: board.useChargeNum,
        rewardResults: player.give(merged(found.flatMap((thing) => amountsOf(thing)))),
        costItemResults,
      };
    },
    [Idx.DRAW](_state, { promotionId, round }, player) {
      const { id, content } = eventOf(player, promotionId);
      const { board } = content;
      const due = boxesDue(id, board).filter(({ step }) => step === (round ?? step));
      if (due.length === 0) refuse('暂无可领取奖励');
      board.drawn = withIds(board.drawn, ...due.map(({ step }) => step));
      return due.flatMap(({ rewards }) => player.give(rewards));
    },
    [Idx.DRAW_FUND](_state, { activityId, fundId, free }, player) {
      const { id, content } = eventOf(player, activityId);
      const { board } = content;
      const lap = RichManFundConfigLO.get(fundId) ?? refuse(ErrorCode.NOT_FOUND);
      const drawn = free ? board.fundFreeDrawIds : board.fundChargeDrawIds;
      if (lapsOf(id, board) < lap.round || hasId(drawn, lap.id)) refuse('暂无可领取奖励');
      if (!free && !lap.costItems) refuse(ErrorCode.FAILED);
      const costs = free ? [] : player.take(lap.costItems);
      board[free ? 'fundFreeDrawIds' : 'fundChargeDrawIds'] = withIds(drawn, lap.id);
      return { costs, rewards: player.give(free ? lap.freeRewards : lap.chargeRewards) };
    },
  },
});
