import type { ActivityRecord } from '#features/activity/records';
import { afterDraw, type PlatePrize } from '#features/themedEvents/universePlate/plateInfo';
import type { PlateContent, PlateDraw, PlateInfo } from '#features/themedEvents/universePlate/records';
import { hasId, withIds } from '#framework/tally';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { TurntableAchievementConfigLO } from '#tables/universePlate/TurntableAchievementConfigLO';
import { TurntableBaseConfigLO } from '#tables/universePlate/TurntableBaseConfigLO';
import { TurntableRewardConfigLO } from '#tables/universePlate/TurntableRewardConfigLO';
import { activityOf, calendarDayOf, runsOf } from '../features/activity';
import { countSince } from '../features/task';
import { activityType } from '../game/activityType';
import { anyByWeight } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { PLATE, stardust, tokens } from '../tables/universePlate/activities';

interface Plate extends Required<PlateContent> {
  /** For plays: the prizes of the next draws. */
  nextIds: number[];
}

/** How many grand prizes others win in a day. */
const DAILY_GRAND_PRIZES = 12;

/** For plays: the prizes of the next draws, by their places on the inner or the outer ring, from 1. */
export function loadPlate(player: Player, ...places: readonly (readonly ['inner' | 'outer', number])[]): void {
  const prizes = prizesOf(PLATE);
  activityOf(player, plate, PLATE).content.nextIds = places.flatMap(
    ([ring, place]) => prizes.filter(({ rewardType }) => rewardType === (ring === 'inner'))[place - 1]?.id ?? [],
  );
}

/** Tells all players that somebody has won a grand prize. */
export function tellOfGrandPrize(player: Player, id: number): void {
  for (const { player: each, content } of runsOf(player.world, plate, id)) {
    content.globalInfo.drawGrandTimes++;
    each.push(Idx.MODULE, Idx.PUSH_GLOBAL_INFO_CHANGE, { [id]: { ...content.globalInfo } });
  }
}

function prizesOf(id: number): readonly PlatePrize[] {
  return TurntableRewardConfigLO.getMulti(['poolId'], [TurntableBaseConfigLO.get(id)?.poolId ?? '']);
}

function drawOne(id: number, { info, nextIds }: Plate): PlatePrize {
  const prizes = prizesOf(id);
  const planned = nextIds.shift();
  if (planned) return prizes.find((prize) => prize.id === planned) ?? refuse(ErrorCode.NOT_FOUND);
  const inner = prizes.filter(({ rewardType }) => rewardType);
  const outer = prizes.filter((prize) => !prize.rewardType && !hasId(info.outerDraws, prize.id));
  const isDue = (info.innerTimes ?? 0) >= (TurntableBaseConfigLO.get(id)?.innerFloorTimes ?? 0);
  return anyByWeight(isDue && outer.length > 0 ? outer : [...inner, ...outer], ({ pro }) => pro);
}

/** The achievements that all players together have earned, and this one has not taken. */
const achievementsDue = ({ id: activityId, content: { info, globalInfo } }: ActivityRecord<Plate>) =>
  TurntableAchievementConfigLO.getMulti(['activityId'], [activityId]).filter(
    ({ id, times }) => times <= globalInfo.drawGrandTimes && !hasId(info.achievementDraws, id),
  );

const plate = activityType<Plate>({
  type: 'TURNTABLE',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content: () => ({ info: {}, globalInfo: { drawGrandTimes: 0 }, nextIds: [] }),
  sent: ({ content: { info, globalInfo } }) => ({ info, globalInfo }),
  veteran({ id, content }, player) {
    const [, , third] = prizesOf(id).filter(({ rewardType }) => !rewardType);
    countSince(player, 'ACTIVITY_TASK', 'PLATE_DRAW', 12);
    content.info = { totalTimes: 12, innerTimes: 5, outerTimes: 1, outerDraws: third ? [third.id] : [] };
    const known = runsOf(player.world, plate, id).map((run) => run.content.globalInfo.drawGrandTimes);
    content.globalInfo.drawGrandTimes = Math.max(27, ...known);
    player.give(`${tokens(36)},${stardust(420)}`);
  },
  newDay(activity, player) {
    // On the first day nobody can have won yet: the activity may have begun this very minute.
    if (calendarDayOf(activity, player) > 1) activity.content.globalInfo.drawGrandTimes += DAILY_GRAND_PRIZES;
  },
  buy({ id, content }, { times }, player): PlateDraw & { costs: unknown } {
    const count = times ?? 1;
    if (![1, 10].includes(count)) refuse(ErrorCode.NOT_FOUND);
    const costs = player.take(TurntableBaseConfigLO.get(id)?.lotteryCost, count);
    const prizes = Array.from({ length: count }, () => {
      const prize = drawOne(id, content);
      content.info = afterDraw(content.info, prize);
      return prize;
    });
    player.tell('PLATE_DRAW', count);
    if (prizes.some(({ grand }) => grand)) tellOfGrandPrize(player, id);
    const configIds = prizes.map((prize) => prize.id);
    return {
      costs,
      rewards: prizes.flatMap(({ rewards }) => player.give(rewards)),
      addition: { configIds, info: content.info },
    };
  },
  operate({ content }): PlateInfo {
    if (!content.info.drawOuterGrand) refuse('还没有抽到大奖');
    content.info = { ...content.info, outerDraws: [], drawOuterGrand: false };
    return content.info;
  },
  unclaimed: achievementsDue,
  draw(activity, { itemId }, player) {
    const { content } = activity;
    const { info } = content;
    const row = achievementsDue(activity).find(({ id }) => id === Number(itemId)) ?? refuse('未达到领取条件');
    content.info = { ...info, achievementDraws: withIds(info.achievementDraws, row.id) };
    return { rewardResults: player.give(row.rewards) };
  },
});
export default plate;
