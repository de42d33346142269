import { type ConditionParsers, numberOf, present, told } from '#model/condition/ConditionParser';
import { FundModule } from './FundModule';
import { FundMsg } from './FundMsg';
import { fundOfActivity, fundOfBase } from './heldFunds';

/** Tables name the fund's activity or its own row. */
const fundOf = (content: string) => fundOfActivity(numberOf(content)) ?? fundOfBase(numberOf(content));

export const fundConditions: ConditionParsers = {
  FUND_SYS: present(
    (content) => fundOf(content)?.hasBuy,
    '购买基金后可领取',
    told(() => FundModule.ins, FundMsg.BUY_FUND),
  ),
};
