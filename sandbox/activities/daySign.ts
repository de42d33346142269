import type { DaySignContent } from '#features/sign/days/DaySignGiftParser';
import { greetedKey } from '#features/sign/greetedKey';
import { DaySignBaseConfigLO } from '#tables/sign/DaySignBaseConfigLO';
import { calendarDayOf } from '../features/activity';
import { markGreeted } from '../features/clientData';
import { activityType } from '../game/activityType';
import { refuse } from '../game/feature';
import { GALA_SIGN } from '../tables/gala/activities';

const rowsOf = (activityId: number) => DaySignBaseConfigLO.getMulti(['activityId'], [activityId]);

export default activityType<Required<DaySignContent>>({
  type: 'DAY_SIGN',
  runs: (id, player) => ({
    // That of the banquet lasts as long as the banquet, and begins anew with it.
    days: id === GALA_SIGN ? 7 : rowsOf(id).length + 3,
    daysAgo: player.stages.has('veteran') ? 2 : 0,
  }),
  content: () => ({ draws: [] }),
  veteran({ id, content }, player) {
    content.draws = rowsOf(id).flatMap((row) => (row.loginDay === 1 ? [row.id] : []));
    markGreeted(player, greetedKey(id));
  },
  draw(activity, _args, player) {
    const { draws } = activity.content;
    const due = rowsOf(activity.id).filter(
      ({ id, loginDay }) => loginDay <= calendarDayOf(activity, player) && !draws.includes(id),
    );
    if (due.length === 0) refuse('今日已经签到');
    draws.push(...due.map(({ id }) => id));
    return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)) };
  },
});
