import { type ConditionParsers, conditionParser, numberOf, told } from '#model/condition/ConditionParser';
import { DharmaModule } from './DharmaModule';
import { DharmaMsg } from './DharmaMsg';

const model = () => DharmaModule.ins;

export const dharmaConditions: ConditionParsers = {
  DHARMA: conditionParser({
    passes: (content) => model().checkIsHistoryWin(numberOf(content)),
    tip: (content) => `${content}后可领取`,
    desc: (content) => `达到${content}关卡后可领取`,
    short: (content) => `${content}波`,
    value: (content) => [model().historyWave, numberOf(content)],
    events: told(model, DharmaMsg.DHARMA_ATTACK_END),
  }),
};
