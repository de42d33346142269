import type { ActivityRecord } from '#features/activity/records';
import type { LimitPackageContent } from '#features/gifts/records';
import { hasId, withIds } from '#framework/tally';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { LimitPackageAchievementConfigLO } from '#tables/gifts/LimitPackageAchievementConfigLO';
import { LimitPackageConfigLO } from '#tables/gifts/LimitPackageConfigLO';
import { giveFirstBonus, paidSince } from '../features/order';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { PEARL_PACKAGES } from '../tables/gifts/activities';
import { limitedSale } from './limitGift';

/** The goals that are reached and not claimed. */
const goalsDue = ({ id: activityId, content }: ActivityRecord<LimitPackageContent>) =>
  LimitPackageAchievementConfigLO.getMulti(['activityId'], [activityId]).filter(
    ({ id, chargeNum }) => chargeNum <= (content.chargeNum ?? 0) && !hasId(content.info?.drawIds, id),
  );

export default activityType<LimitPackageContent>({
  type: 'LIMIT_PACKAGE',
  content: () => ({}),
  /** Today's payment bought the smallest package of pearls; each costs a fen. */
  veteran({ id, content }, player) {
    if (id !== PEARL_PACKAGES) return;
    Object.assign(content, { chargeNum: paidSince(player.world.now(), player), buyRecords: { [id * 100 + 1]: 1 } });
  },
  ...limitedSale<LimitPackageContent>(
    (id) => LimitPackageConfigLO.get(id),
    ({ id, activityId, chargeId, rewards }, content, player) => {
      content.chargeNum = (content.chargeNum ?? 0) + (rewards?.item1st?.amount ?? 0);
      player.push(Idx.MODULE, Idx.PUSH_GLOBAL_INFO_CHANGE, { [activityId]: content.chargeNum });
      return content.buyRecords?.[id] === 1 ? giveFirstBonus(player, chargeId) : [];
    },
  ),
  unclaimed: goalsDue,
  draw(activity, { itemId }, player) {
    const { content } = activity;
    const row = goalsDue(activity).find(({ id }) => id === Number(itemId)) ?? refuse(ErrorCode.FAILED);
    content.info = { drawIds: withIds(content.info?.drawIds, row.id) };
    return { rewardResults: player.give(row.rewards) };
  },
});
