import { ActivityModule } from '#features/activity/ActivityModule';
import { type ConditionParsers, numberOf, present, told } from '#model/condition/ConditionParser';
import { FundModule } from './FundModule';
import { FundMsg } from './FundMsg';
import { FundParser } from './FundParser';

const fundOf = (content: string) => ActivityModule.ins.getActivityVoById(numberOf(content), FundParser);

export const fundConditions: ConditionParsers = {
  /** The content is the fund's activity. */
  FUND_SYS: present(
    (content) => fundOf(content)?.hasBuy,
    '购买基金后可领取',
    told(() => FundModule.ins, FundMsg.BUY_FUND),
  ),
};
