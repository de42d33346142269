import { lateModel } from '../lateModel';
import { type ConditionParser, conditionParser, numberOf } from './ConditionParser';

const endless = () => lateModel('EndlessModule');
const dharma = () => lateModel('DharmaModule');
const isCopyPassed = (content: string) => lateModel('DailySingleModule')?.isPass(numberOf(content)) ?? false;

/** Conditions on what was reached in towers and trials. */
export const modeConditions: Readonly<Record<string, ConditionParser>> = {
  ENDLESS_PASS: conditionParser({
    passes: (content) => endless()?.checkIsHistoryWin(numberOf(content)) ?? false,
    tip: (content) => `大秘境${content}后可领取`,
    desc: (content) => `大秘境达到${content}关卡后可领取`,
    value: (content) => [endless()?.historyTierId ?? 0, numberOf(content)],
    events: () => ({ ENDLESS_TIER_UPDATE: endless() }),
  }),
  DAILY_SINGLE_PASS: conditionParser({
    passes: isCopyPassed,
    tip: (content) => `六扇门试炼通关第${content}后开启`,
    value: (content) => [isCopyPassed(content) ? 1 : 0, 1],
  }),
  DHARMA: conditionParser({
    passes: (content) => dharma()?.checkIsHistoryWin(numberOf(content)) ?? false,
    tip: (content) => `${content}后可领取`,
    desc: (content) => `达到${content}关卡后可领取`,
    value: (content) => [dharma()?.historyWave ?? 0, numberOf(content)],
    events: () => ({ DHARMA_ATTACK_END: dharma() }),
  }),
};
