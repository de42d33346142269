import { type ConditionParsers, conditionParser, numberOf, told } from '#model/condition/ConditionParser';
import { EndlessModule } from './EndlessModule';
import { EndlessMsg } from './EndlessMsg';

const model = () => EndlessModule.ins;

export const endlessConditions: ConditionParsers = {
  ENDLESS_PASS: conditionParser({
    passes: (content) => model().checkIsHistoryWin(numberOf(content)),
    tip: (content) => `大秘境${content}后可领取`,
    desc: (content) => `大秘境达到${content}关卡后可领取`,
    short: (content) => `${content}关`,
    value: (content) => [model().historyTierId, numberOf(content)],
    events: told(model, EndlessMsg.ENDLESS_TIER_UPDATE),
  }),
};
