import type { FeatureEntry } from '#main/FeatureEntry';
import { OrderModule } from './OrderModule';
import { OrderMsg } from './OrderMsg';
import './OrderNetCmd';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { paymentConditions } from './conditions';

export function register(): void {
  ConditionMgr.register(paymentConditions);
}

export const entry: FeatureEntry = {
  menuEvents: (events) => events.reg(OrderModule.ins, OrderMsg.MONEY_CHANGE),
};
