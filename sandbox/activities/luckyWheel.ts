import type { LuckyWheelContent, LuckyWheelPush } from '#features/wheels/records';
import { hasId, withIds } from '#framework/tally';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { LuckyWheelBaseConfigLO } from '#tables/smallEvents/LuckyWheelBaseConfigLO';
import { LuckyWheelMultiConfigLO } from '#tables/smallEvents/LuckyWheelMultiConfigLO';
import { LuckyWheelRewardConfigLO } from '#tables/smallEvents/LuckyWheelRewardConfigLO';
import { LuckyWheelTaskConfigLO } from '#tables/smallEvents/LuckyWheelTaskConfigLO';
import { CAST } from '../cast/cast';
import { runsOf } from '../features/activity';
import { mailUnclaimed } from '../features/mail';
import { paidSince } from '../features/order';
import { type ActivityFeature, activityType } from '../game/activityType';
import { anyOf } from '../game/anyOf';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { LUCKY_COIN } from '../tables/smallEvents/activities';

/** A result is published a little after its reply. */
const PUBLISH_MS = 500;

function spin(activityId: number) {
  const prize = anyOf(LuckyWheelRewardConfigLO.getMulti(['baseId'], [activityId]));
  const multiplier = anyOf(LuckyWheelMultiConfigLO.getMulti(['baseId'], [activityId]));
  return { rewards: prize.rewards, times: multiplier.multiplate, ids: { rewardId: prize.id, multiId: multiplier.id } };
}

function pushNews(player: Player, activityId: number, content: LuckyWheelPush): void {
  player.push(Idx.MODULE, Idx.PUSH_SINGLE_ACTIVITY_INFO, { activityId, content });
}

/** The goals for charges that are reached and not claimed; each brings a spin. */
const goalsDue = (activityId: number, { info }: LuckyWheelContent) =>
  LuckyWheelTaskConfigLO.getMulti(['baseId'], [activityId])
    .filter(({ id, money }) => money <= (info?.money ?? 0) && !hasId(info?.tasks, id))
    .map(({ id }) => ({ id, rewards: LuckyWheelBaseConfigLO.get(activityId)?.lotteryCost }));

const luckyWheel: ActivityFeature<LuckyWheelContent> = activityType<LuckyWheelContent>({
  type: 'LUCKY_WHEEL',
  content: (id) => ({ info: {}, records: CAST.slice(3, 9).map(({ name }) => ({ name, ...spin(id).ids })) }),
  veteran({ id, content }, player) {
    const [first] = LuckyWheelTaskConfigLO.getMulti(['baseId'], [id]);
    if (first) content.info = { money: paidSince(player.world.now(), player), tasks: [first.id] };
    player.give(`2_${LUCKY_COIN}_3`);
  },
  newDay({ id, content }, player) {
    if (!LuckyWheelBaseConfigLO.get(id)?.dailyResetMoney) return;
    mailUnclaimed(player, '幸运转盘奖励', goalsDue(id, content));
    content.info = {};
  },
  hears({ id, content }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    const money = (content.info?.money ?? 0) + amount;
    content.info = { ...content.info, money };
    pushNews(player, id, money);
  },
  unclaimed: ({ id, content }) => goalsDue(id, content),
  drawTask({ id, content }, _args, player) {
    const due = goalsDue(id, content);
    if (due.length === 0) refuse('暂无可领取奖励');
    content.info = { ...content.info, tasks: withIds(content.info?.tasks, ...due.map((goal) => goal.id)) };
    return { rewardResults: player.give(LuckyWheelBaseConfigLO.get(id)?.lotteryCost, due.length) };
  },
  lottery({ id }, { watchAdvertisement }, player) {
    const costs = watchAdvertisement ? [] : player.take(LuckyWheelBaseConfigLO.get(id)?.lotteryCost);
    const { rewards, times, ids } = spin(id);
    const record = { name: player.name, ...ids };
    for (const each of runsOf(player.world, luckyWheel, id)) {
      each.content.records = [...(each.content.records ?? []), record];
      player.world.at(player.world.now() + PUBLISH_MS, () => pushNews(each.player, id, record));
    }
    return { costs, rewards: player.give(rewards, times), content: ids };
  },
});
export default luckyWheel;
