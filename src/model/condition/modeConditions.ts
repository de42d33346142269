import { lateModel } from '../lateModel';
import { type ConditionParser, conditionParser, numberOf } from './ConditionParser';

const dharma = () => lateModel('DharmaModule');

/** Conditions on what was reached in towers and trials. */
export const modeConditions: Readonly<Record<string, ConditionParser>> = {
  DHARMA: conditionParser({
    passes: (content) => dharma()?.checkIsHistoryWin(numberOf(content)) ?? false,
    tip: (content) => `${content}后可领取`,
    desc: (content) => `达到${content}关卡后可领取`,
    value: (content) => [dharma()?.historyWave ?? 0, numberOf(content)],
    events: () => ({ DHARMA_ATTACK_END: dharma() }),
  }),
};
