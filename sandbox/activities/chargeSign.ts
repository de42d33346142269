import type { ActivityRecord } from '#features/activity/records';
import type { ChargeSignContent, ChargeSignDrawn } from '#features/chargeActivities/records';
import { ChargeSignBaseConfigLO } from '#tables/chargeActivities/ChargeSignBaseConfigLO';
import { ChargeSignRewardConfigLO } from '#tables/chargeActivities/ChargeSignRewardConfigLO';
import { dayOf } from '../features/activity';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';

type Content = Required<Omit<ChargeSignContent, 'activityLoginDay'>>;
type Side = 'frees' | 'charges';

/** The days that have come and are not claimed: the free ones, or the paid ones if they were bought. */
function daysDue(activity: ActivityRecord<Content>, side: Side, player: Player) {
  const { id: activityId, content } = activity;
  if (side === 'charges' && !content.chargeStatus) return [];
  return ChargeSignRewardConfigLO.getMulti(['baseId'], [activityId]).filter(
    ({ id, day }) => day <= dayOf(activity, player) && !content[side].includes(id),
  );
}

export default activityType<Content>({
  type: 'CHARGE_SIGN',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({ chargeStatus: false, frees: [], charges: [] }),
  // Free rewards are not sent by mail: only players who log in get them.
  unclaimed: (activity, player) =>
    daysDue(activity, 'charges', player).map(({ chargeRewards }) => ({ rewards: chargeRewards })),
  /** Draws all free rewards, or with a day the paid ones of that day. */
  draw(activity, { itemId }, player): ChargeSignDrawn {
    const { content } = activity;
    const side = itemId === null ? 'frees' : 'charges';
    const days = daysDue(activity, side, player).filter(({ id }) => id === Number(itemId ?? id));
    if (days.length === 0) refuse('暂无可领取的奖励');
    const ids = days.map(({ id }) => id);
    const rewards = days.map((day) => (side === 'frees' ? day.freeRewards : day.chargeRewards));
    content[side].push(...ids);
    return { rewardResults: giveAll(player, rewards), additional: { [side]: ids } };
  },
  order({ id, content }) {
    if (content.chargeStatus) refuse('购买次数不足');
    const { chargeId } = ChargeSignBaseConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
    const deliver = () => {
      content.chargeStatus = true;
      return {};
    };
    return { chargeId, deliver };
  },
});
