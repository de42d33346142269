import type { BoardRecord, CellMap, LapGiftCharge } from '#features/themedEvents/diceBoard/records';
import { hostSources } from '#framework/core/hostSources';
import { hasId, withIds } from '#framework/tally';
import { RichManFundConfigLO } from '#tables/diceBoard/RichManFundConfigLO';
import { RichManRewardPoolLO } from '#tables/diceBoard/RichManRewardPoolLO';
import { RichManRoundSettingLO } from '#tables/diceBoard/RichManRoundSettingLO';
import { RichManSettingLO } from '#tables/diceBoard/RichManSettingLO';
import { countSince } from '../features/task';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { dice } from '../tables/diceBoard/activities';

interface DiceEvent {
  board: BoardRecord;
  /** The points of the next dice, for tests; chance decides the others. */
  nextPoints: number[];
}

/** The best thing of the pool, its last, lies on the way of one lap in this many. */
const LAPS_PER_BEST = 4;

/** The things of a new lap. Every fourth cell is empty, and the rare things are few. */
export function newMap(activityId: number): CellMap {
  const { cellNum = 0 } = RichManSettingLO.get(activityId) ?? {};
  const best = RichManRewardPoolLO.getAll().length;
  const bestCell = 1 + Math.floor(hostSources.random() * cellNum * LAPS_PER_BEST);
  return Array.from({ length: cellNum + 1 }, (_, cell) => {
    if (cell === bestCell) return best;
    return cell % 4 === 0 ? null : 1 + Math.floor(hostSources.random() ** 1.5 * (best - 1));
  });
}

export function lapsOf(activityId: number, { stepNum }: BoardRecord): number {
  return Math.floor(stepNum / (RichManSettingLO.get(activityId)?.cellNum || Infinity));
}

/** The boxes on the way that the figure has passed and nobody has taken. */
export const boxesDue = (activityId: number, { stepNum, drawn }: BoardRecord) =>
  RichManRoundSettingLO.getMulti(['promotionId'], [activityId]).filter(
    ({ step }) => step <= stepNum && !hasId(drawn, step),
  );

/** The dice board as an activity; `richMan.ts` answers its requests. */
const diceEvent = activityType<DiceEvent>({
  type: 'RICH_MAN',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content: (id) => ({
    board: { stepNum: 0, mapInfo: newMap(id), useFreeNum: 0, useChargeNum: 0 },
    nextPoints: [],
  }),
  sent: () => ({}),
  veteran({ content: { board } }, player) {
    board.stepNum = 112;
    board.drawn = [20, 50];
    countSince(player, 'ACTIVITY_TASK', 'DICE_THROW', 32);
    player.give(dice(70));
  },
  unclaimed({ id, content: { board } }) {
    const laps = RichManFundConfigLO.getMulti(['activityId'], [id]).filter(
      (lap) => lap.round <= lapsOf(id, board) && !hasId(board.fundFreeDrawIds, lap.id),
    );
    return [...boxesDue(id, board), ...laps.map(({ freeRewards }) => ({ rewards: freeRewards }))];
  },
  order({ id, content: { board } }, { itemId }, player) {
    const lap = RichManFundConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    if (lapsOf(id, board) < lap.round || hasId(board.fundChargeDrawIds, lap.id)) refuse('暂不可购买');
    const deliver = (): Omit<LapGiftCharge, 'activityId'> => {
      board.fundChargeDrawIds = withIds(board.fundChargeDrawIds, lap.id);
      return { businessConfigIds: lap.id, rewardResult: player.give(lap.chargeRewards) };
    };
    return { chargeId: lap.chargeGoodsId, deliver };
  },
});
export default diceEvent;
