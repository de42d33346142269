import { type ConditionParsers, reached, told } from '#model/condition/ConditionParser';
import { CorpsModule } from './CorpsModule';
import { CorpsMsg } from './CorpsMsg';

const model = () => CorpsModule.ins;

export const guildConditions: ConditionParsers = {
  CORPS_LEVEL: reached(
    () => model().corpsLv,
    (content) => `帮派等级达到${content}级后开放`,
    told(model, CorpsMsg.CORPS_INFO_UP, CorpsMsg.CORPS_UP_LEVEL),
  ),
};
