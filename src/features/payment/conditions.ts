import { type ConditionParsers, reached, told } from '#model/condition/ConditionParser';
import { OrderModule } from './OrderModule';
import { OrderMsg } from './OrderMsg';

const order = () => OrderModule.ins;

export const paymentConditions: ConditionParsers = {
  /** The content is in yuan, the total in tenths of one. */
  CHARGE_AMOUNT: reached(
    () => order().money() / 10,
    (content) => `累计充值${content}元后可领取`,
    told(order, OrderMsg.MONEY_CHANGE),
  ),
};
