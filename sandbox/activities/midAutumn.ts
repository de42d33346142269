import type { MidAutumnContent } from '#features/themedEvents/midAutumn/MidAutumnParser';
import { hasId } from '#framework/tally';
import { MidAutumnConfigLO } from '#tables/midAutumn/MidAutumnConfigLO';
import { MidAutumnRewardConfigLO } from '#tables/midAutumn/MidAutumnRewardConfigLO';
import { dayOf } from '../features/activity';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';

type Wishes = Required<Omit<MidAutumnContent, 'dailyResetTime'>>;

const wishesOf = (poolId: string) => MidAutumnRewardConfigLO.getMulti(['poolId'], [poolId]);

export default activityType<Wishes>({
  type: 'MID_AUTUMN',
  runs: (_id, player) => ({ days: 7, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content: () => ({ charge: false, dayRewardSelect: {}, draws: [], chargeDraws: [] }),
  /** On the third day: one was drawn, one missed, and today's wish waits. */
  veteran({ id, content }) {
    const [first, , third] = MidAutumnConfigLO.getMulti(['activityId'], [id]);
    for (const day of [first, third]) {
      const wish = day && wishesOf(day.poolId)[1];
      if (wish) content.dayRewardSelect[day.id] = wish.id;
    }
    if (first) content.draws.push(first.id);
  },
  newDay({ content }) {
    content.charge = false;
  },
  hears({ content }, { what }) {
    if (what === 'CHARGE') content.charge = true;
  },
  operate({ content, ...activity }, { itemId, otherParams }, player) {
    const day = MidAutumnConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    const wish = wishesOf(day.poolId).find(({ id }) => `${id}` === `${otherParams}`) ?? refuse(ErrorCode.NOT_FOUND);
    const today = dayOf({ content, ...activity }, player);
    if (day.openDay !== (day.openDay === 1 ? today : today + 1)) refuse('现在不能许愿');
    if (content.dayRewardSelect[day.id]) refuse('已经许过心愿');
    content.dayRewardSelect[day.id] = wish.id;
    return null;
  },
  draw({ content, ...activity }, { itemId }, player) {
    const day = MidAutumnConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    const wish = MidAutumnRewardConfigLO.get(content.dayRewardSelect[day.id] ?? 0);
    if (!wish || day.openDay !== dayOf({ content, ...activity }, player)) return refuse('没有到达时间');
    const isAgain = hasId(content.draws, day.id);
    if (isAgain && (!content.charge || hasId(content.chargeDraws, day.id))) refuse('已领取');
    (isAgain ? content.chargeDraws : content.draws).push(day.id);
    return { rewardResults: player.give(wish.rewards) };
  },
});
