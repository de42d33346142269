import { lateModel } from '../lateModel';
import { type ConditionParser, conditionParser, numberOf } from './ConditionParser';

const endless = () => lateModel('EndlessModule');
const dharma = () => lateModel('DharmaModule');

/** Conditions on what was reached in towers and trials. */
export const modeConditions: Readonly<Record<string, ConditionParser>> = {
  ENDLESS_PASS: conditionParser({
    passes: (content) => endless()?.checkIsHistoryWin(numberOf(content)) ?? false,
    tip: (content) => `大秘境${content}后可领取`,
    desc: (content) => `大秘境达到${content}关卡后可领取`,
    value: (content) => [endless()?.historyTierId ?? 0, numberOf(content)],
    events: () => ({ ENDLESS_TIER_UPDATE: endless() }),
  }),
  DHARMA: conditionParser({
    passes: (content) => dharma()?.checkIsHistoryWin(numberOf(content)) ?? false,
    tip: (content) => `${content}后可领取`,
    desc: (content) => `达到${content}关卡后可领取`,
    value: (content) => [dharma()?.historyWave ?? 0, numberOf(content)],
    events: () => ({ DHARMA_ATTACK_END: dharma() }),
  }),
};
