import type { WineContent } from '#features/themedEvents/gala/wine/records';
import { withIds } from '#framework/tally';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { ItemWishAchievementConfigLO } from '#tables/gala/ItemWishAchievementConfigLO';
import { ItemWishBaseConfigLO } from '#tables/gala/ItemWishBaseConfigLO';
import { ItemWishOwnAchievementConfigLO } from '#tables/gala/ItemWishOwnAchievementConfigLO';
import { ItemWishRankConfigLO } from '#tables/gala/ItemWishRankConfigLO';
import { CAST } from '../cast/cast';
import { activityOf, isRunning, repeatWhile, runsOf } from '../features/activity';
import { mailUnclaimed } from '../features/mail';
import { type ActivityFeature, activityType } from '../game/activityType';
import { refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import { defineRanking, valueAt } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { GALA_WINE, tallies, wine } from '../tables/gala/activities';

interface Banquet extends Required<WineContent> {
  num: number;
  info: Required<NonNullable<WineContent['info']>>;
  /** The player's jars of all days. */
  total: number;
}

interface Feast {
  id: number;
  content: Banquet;
}

/** How often one of the cast drinks, too. */
const CAST_EVERY_MS = 60_000;
/** How long it takes until somebody joins in. */
const CHEERS_MS = 4000;
/** All that the cast has added, as a multiple of what its most generous member has. */
const CAST_SHARES = CAST.reduce((sum, _, place) => sum + valueAt(1000, place) / 1000, 0);
const CAST_JARS = [3, 8, 1, 12, 5, 2, 18, 6];

function raiseForAll(id: number, jars: number, world: GameWorld): void {
  for (const { player, content } of runsOf(world, itemWish, id)) {
    content.num += jars;
    player.push(Idx.MODULE, Idx.PUSH_GLOBAL_INFO_CHANGE, { [id]: content.num });
  }
}

/** The goals of all players, and the player's own of the day, that are reached and not claimed. */
const sharedDue = ({ id, content: { num, info } }: Feast) =>
  ItemWishAchievementConfigLO.getMulti(['activityId'], [id]).filter(
    (row) => row.num <= num && !info.drawIds.includes(row.id),
  );
const ownDue = ({ id, content: { info } }: Feast) =>
  ItemWishOwnAchievementConfigLO.getMulti(['activityId'], [id]).filter(
    (row) => row.num <= info.accumulateCost && !info.personalDrawIds.includes(row.id),
  );

const itemWish: ActivityFeature<Banquet> = activityType<Banquet>({
  type: 'ITEM_WISH',
  runs: (_id, player) => ({ days: 7, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content(id, player) {
    const content: Banquet = {
      num: 0,
      info: { accumulateCost: 0, drawIds: [], personalDrawIds: [] },
      total: 0,
    };
    let turn = 0;
    repeatWhile(player, { id, content }, CAST_EVERY_MS, () => {
      const [first] = runsOf(player.world, itemWish, id);
      if (first?.player === player) raiseForAll(id, CAST_JARS[turn++ % CAST_JARS.length] ?? 1, player.world);
    });
    return content;
  },
  sent: ({ content: { num, info } }) => ({ num, info }),
  veteran({ id, content }, player) {
    content.num = Math.max(3180, ...runsOf(player.world, itemWish, id).map((run) => run.content.num));
    content.total = 64;
    content.info.accumulateCost = 9;
    content.info.drawIds = [id * 100 + 1, id * 100 + 2];
    content.info.personalDrawIds = [id * 100 + 1];
    player.give(`${wine(36)},${tallies(40)}`);
  },
  buy(activity, { times }, player) {
    const { id, content } = activity;
    const jars = times ?? 1;
    if (jars < 1) refuse('请选择添酒数量');
    const costs = player.take(ItemWishBaseConfigLO.get(id)?.costItems, jars);
    content.info.accumulateCost += jars;
    content.total += jars;
    player.tell('GALA_WINE', jars);
    raiseForAll(activity.id, jars, player.world);
    player.world.at(player.world.now() + CHEERS_MS, () => raiseForAll(activity.id, 3, player.world));
    return { costs, rewards: player.give(tallies(jars)) };
  },
  draw(activity, { itemId }, player) {
    const { info } = activity.content;
    const due = sharedDue(activity).filter(({ id }) => id === Number(itemId ?? id));
    if (due.length === 0) refuse('没有可领取的奖励');
    const additional = due.map(({ id }) => id);
    info.drawIds = withIds(info.drawIds, ...additional);
    return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)), additional };
  },
  operate(activity, _args, player) {
    const { info } = activity.content;
    const due = ownDue(activity);
    if (due.length === 0) refuse('没有可领取的奖励');
    const additional = due.map(({ id }) => id);
    info.personalDrawIds = withIds(info.personalDrawIds, ...additional);
    return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)), additional };
  },
  newDay(activity, player) {
    const { info } = activity.content;
    mailUnclaimed(player, '满城花宴奖励', ownDue(activity));
    info.accumulateCost = 0;
    info.personalDrawIds = [];
  },
  unclaimed: (activity) => [...sharedDue(activity), ...ownDue(activity)],
  ends({ id }, player) {
    mailPlaceReward(player, {
      type: 'ITEM_WISH',
      rows: ItemWishRankConfigLO.getMulti(['activityId'], [id]),
      title: '献酒榜揭晓',
      greeting: '满城花宴已散，少侠名列',
    });
  },
});
export default itemWish;

defineRanking('ITEM_WISH', {
  // The best score of the cast, chosen so that all scores together make the total that is shown.
  top(_sub, { world }) {
    const runs = runsOf(world, itemWish, GALA_WINE);
    const ofPlayers = runs.reduce((sum, { content }) => sum + content.total, 0);
    return Math.max(0, ...runs.map(({ content }) => content.num - ofPlayers)) / CAST_SHARES;
  },
  own: (player) => (isRunning(player, GALA_WINE) ? activityOf(player, itemWish, GALA_WINE).content.total : 0),
});
