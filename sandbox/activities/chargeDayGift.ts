import type { ActivityRecord } from '#features/activity/records';
import { FIRST_GIFT_SHOWN } from '#features/gifts/chargeDay/clientKeys';
import type { ChargeDayContent } from '#features/gifts/records';
import { hasId, withIds } from '#framework/tally';
import { dayStartOf, daysSince } from '#framework/time/midnights';
import type { TableRow } from '#tables/core/TableRow';
import { ChargeDayGiftBaseConfigLO } from '#tables/gifts/ChargeDayGiftBaseConfigLO';
import { ChargeDayGiftConfigLO } from '#tables/gifts/ChargeDayGiftConfigLO';
import { markGreeted } from '../features/clientData';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { FIRST_CHARGE } from '../tables/gifts/activities';

/** The days of a bought pack that have come and are not claimed. */
function daysDue(
  { content, startTime }: ActivityRecord<ChargeDayContent>,
  pack: TableRow<typeof ChargeDayGiftBaseConfigLO>,
  player: Player,
) {
  const boughtOn = content.buyZeroTimes?.[pack.id];
  if (boughtOn === undefined) return [];
  const today = daysSince(pack.activityDay ? startTime : boughtOn, player.world.now()) + 1;
  return ChargeDayGiftConfigLO.getMulti(['baseId'], [pack.id]).filter(
    ({ id, drawDay }) => drawDay <= today && !hasId(content.giftIds, id),
  );
}

export default activityType<ChargeDayContent>({
  type: 'CHARGE_DAY_GIFT',
  runs: (id) => (id === FIRST_CHARGE ? { days: 365 } : { days: 7, rewardDays: 2 }),
  content(_id, player) {
    markGreeted(player, FIRST_GIFT_SHOWN);
    return {};
  },
  order({ content }, { itemId }, player) {
    const { id, chargeId } = ChargeDayGiftBaseConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    if (hasId(content.buys, id)) refuse('购买次数不足');
    const deliver = () => {
      content.buys = withIds(content.buys, id);
      content.buyZeroTimes = { ...content.buyZeroTimes, [id]: dayStartOf(player.world.now()) };
      return { businessConfigIds: id };
    };
    return { chargeId, deliver };
  },
  unclaimed: (activity, player) =>
    ChargeDayGiftBaseConfigLO.getMulti(['activityId'], [activity.id]).flatMap((pack) =>
      daysDue(activity, pack, player),
    ),
  draw(activity, { itemId }, player) {
    const { content } = activity;
    const pack = ChargeDayGiftBaseConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    if (!hasId(content.buys, pack.id)) refuse(ErrorCode.FAILED);
    const due = daysDue(activity, pack, player);
    content.giftIds = withIds(content.giftIds, ...due.map(({ id }) => id));
    return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)) };
  },
});
