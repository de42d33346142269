import { type ConditionParsers, conditionParser, numberOf, told } from '#model/condition/ConditionParser';
import { DarkSingleModule } from './DarkSingleModule';
import { DarkSingleMsg } from './DarkSingleMsg';

const reached = () => DarkSingleModule.ins.challengeId;

export const darkSingleConditions: ConditionParsers = {
  DARK_SINGLE: conditionParser({
    passes: (content) => reached() >= numberOf(content),
    tip: (content) => `浮光掠影${content}关解锁`,
    desc: (content) => `浮光掠影${content}关开启`,
    short: (content) => `${content}关`,
    value: (content) => [reached(), numberOf(content)],
    events: told(() => DarkSingleModule.ins, DarkSingleMsg.CHALLENGE_END, DarkSingleMsg.INFO_UPDATE),
  }),
};
