import { type ConditionParsers, conditionParser, numberOf } from '#model/condition/ConditionParser';
import { DailySingleModule } from './DailySingleModule';

const isPassed = (content: string) => DailySingleModule.ins.isPass(numberOf(content));

export const copiesConditions: ConditionParsers = {
  DAILY_SINGLE_PASS: conditionParser({
    passes: isPassed,
    tip: (content) => `六扇门试炼通关第${content}后开启`,
    value: (content) => [isPassed(content) ? 1 : 0, 1],
  }),
};
