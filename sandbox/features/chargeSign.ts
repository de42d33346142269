import type { ChargeSignContent, ChargeSignDrawn } from '#features/chargeActivities/records';
import { ChargeSignBaseConfigLO } from '#tables/chargeActivities/ChargeSignBaseConfigLO';
import { ChargeSignRewardConfigLO } from '#tables/chargeActivities/ChargeSignRewardConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import { dayOf } from './activity';

export default activityType<Required<Omit<ChargeSignContent, 'activityLoginDay'>>>({
  type: 'CHARGE_SIGN',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({ chargeStatus: false, frees: [], charges: [] }),
  /** Without a day all free rewards, with one its paid rewards. */
  draw(activity, { itemId }, player): ChargeSignDrawn {
    const { content } = activity;
    const side = itemId === null ? 'frees' : 'charges';
    const days = ChargeSignRewardConfigLO.getMulti(['baseId'], [activity.id])
      .filter(({ id, day }) => day <= dayOf(activity, player) && !content[side].includes(id))
      .filter(({ id }) => side === 'frees' || (content.chargeStatus && id === Number(itemId)));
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
