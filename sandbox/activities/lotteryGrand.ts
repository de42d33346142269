import { goodOrEvilSilenced, LOULAN_SILENCED } from '#features/themedEvents/loulan/hunt/huntSilencedKey';
import type { HuntContent, HuntRecord } from '#features/themedEvents/loulan/hunt/records';
import { hasId, withIds } from '#framework/tally';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { LotteryGrandAchievementConfigLO } from '#tables/loulan/LotteryGrandAchievementConfigLO';
import { LotteryGrandConfigLO } from '#tables/loulan/LotteryGrandConfigLO';
import { CAST } from '../cast/cast';
import { repeatWhile, runsOf } from '../features/activity';
import { markGreeted } from '../features/clientData';
import { type ActivityFeature, activityType } from '../game/activityType';
import { refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { bells, grandIdOf, LOULAN_HUNT } from '../tables/loulan/activities';

type Hunt = Required<HuntContent>;

const CAST_FINDS_EVERY_MS = 45_000;
/** What others find, in turn. */
const FOUND: readonly (readonly [type: string, code: number, amount: number])[] = [
  ['ITEM', 1302, 1],
  ['ITEM', 1401, 2],
  ['CURRENCY', 1, 200],
  ['ITEM', 1105, 3],
  ['ITEM', 1003, 1],
  ['ITEM', 1402, 2],
  ['ITEM', 1501, 5],
  ['ITEM', 1102, 20],
  ['CURRENCY', 0, 10_000],
  ['ITEM', 1401, 2],
  ['ITEM', 1103, 5],
  ['ITEM', 1001, 5],
];

const castRecords = (): HuntRecord[] =>
  FOUND.map(([rewardType, code, amount], index) => ({
    name: CAST[(index * 3) % CAST.length]?.name ?? '',
    rewardType,
    code,
    amount,
  }));

/** Adds finds to the list that a player sees. `finds` ends with the newest one, the list begins with it. */
function tellOfFinds({ id, content }: { id: number; content: Hunt }, finds: HuntRecord[], player: Player): void {
  content.records = [...[...finds].reverse(), ...content.records].slice(0, LotteryGrandConfigLO.get(id)?.recordLimit);
  player.push(Idx.MODULE, Idx.PUSH_GLOBAL_INFO_CHANGE, { [id]: finds });
}

/** What a real player has found. */
export function tellAllOfFinds(id: number, finds: HuntRecord[], world: GameWorld): void {
  for (const { player, content } of runsOf(world, lotteryGrand, id)) tellOfFinds({ id, content }, finds, player);
}

/** The boxes that the draws have opened and nobody has taken. */
const boxesDue = ({ id, content: { info } }: { id: number; content: Hunt }) =>
  LotteryGrandAchievementConfigLO.getMulti(['activityId'], [id]).filter(
    (row) => row.lotteryTimes <= info.lotteryTimes && !hasId(info.drawIds, row.id),
  );

const lotteryGrand: ActivityFeature<Hunt> = activityType<Hunt>({
  type: 'LOTTERY_GRAND',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content(id, player) {
    const content: Hunt = {
      info: { times: 0, lotteryTimes: 0, dailyFreeTimes: 0, dailyGoldLotteryTimes: 0 },
      records: castRecords(),
    };
    const finds = castRecords();
    repeatWhile(player, { id, content }, CAST_FINDS_EVERY_MS, () => {
      // Skips some finds, so that neighbours of the first list don't come one after the other.
      finds.push(...finds.splice(0, 5));
      tellOfFinds({ id, content }, finds.slice(0, 1), player);
    });
    return content;
  },
  veteran({ id, content: { info } }, player) {
    markGreeted(player, LOULAN_SILENCED);
    markGreeted(player, goodOrEvilSilenced(id));
    if (id !== LOULAN_HUNT) return;
    Object.assign(info, { grandId: grandIdOf(id, 0), select: true, times: 42, lotteryTimes: 42 });
    player.give(bells(36));
  },
  newDay({ content: { info } }) {
    info.dailyFreeTimes = info.dailyGoldLotteryTimes = 0;
  },
  unclaimed: boxesDue,
  draw(hunt, _args, player) {
    const { info } = hunt.content;
    const due = boxesDue(hunt);
    if (due.length === 0) refuse('没有可领取的奖励');
    const additional = due.map((row) => row.id);
    info.drawIds = withIds(info.drawIds, ...additional);
    return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)), additional };
  },
});
export default lotteryGrand;
