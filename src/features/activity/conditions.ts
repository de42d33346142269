import { daysSince } from '#framework/time/midnights';
import { type ConditionParsers, conditionParser, pairOf } from '#model/condition/ConditionParser';
import { ActivityModule } from './ActivityModule';

const dayText = (content: string) => `第${pairOf(content)[1]}天`;
const activityOf = (id: number) => ActivityModule.ins.getActivityVoById(id);

/** How long an activity has run: "activity,day". */
export const activityConditions: ConditionParsers = {
  /** Days that end at midnight. */
  RICH_MAN_DAY: conditionParser({
    passes(content) {
      const [id, day] = pairOf(content);
      const activity = activityOf(id);
      return !!activity && daysSince(activity.startTime) + 1 >= day;
    },
    desc: () => '还未开启',
    short: dayText,
    value: (content) => (activityOf(pairOf(content)[0]) ? [1, 1] : [0, 0]),
  }),
  /** Days that are spans of 24 hours. */
  ACTIVITY_DAY: conditionParser({
    passes(content) {
      const [id, day] = pairOf(content);
      return (activityOf(id)?.getOpenDay() ?? -1) >= day;
    },
    desc: () => '活动天数不足',
    short: dayText,
    value(content) {
      const [id, day] = pairOf(content);
      return [activityOf(id)?.getOpenDay() ?? 0, day];
    },
  }),
};
