import { ActivityModule } from '#features/activity/ActivityModule';
import { type ConditionParsers, conditionParser, numberOf } from '#model/condition/ConditionParser';
import { FirstGiftParser } from './FirstGiftParser';

const giftsOf = (content: string) => ActivityModule.ins.getActivityVoById(numberOf(content), FirstGiftParser);

export const chargeDayConditions: ConditionParsers = {
  /** Holds once the first charge was paid for, while its activity runs. The content is the activity. */
  FIRST_CHARGE: conditionParser({
    passes(content) {
      const gifts = giftsOf(content);
      return !!gifts?.isActivityOpen() && gifts.isBuy();
    },
    desc: () => '未完成首充充值',
    value(content) {
      const gifts = giftsOf(content);
      return gifts?.isOpen() ? [1, gifts.isBuy() ? 1 : 0] : [0, 0];
    },
  }),
};
