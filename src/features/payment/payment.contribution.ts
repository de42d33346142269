import type { FeatureEntry } from '#main/FeatureEntry';
import { OrderModule } from './OrderModule';
import { OrderMsg } from './OrderMsg';
import './OrderNetCmd';

export const entry: FeatureEntry = {
  menuEvents: (events) => events.reg(OrderModule.ins, OrderMsg.MONEY_CHANGE),
};
