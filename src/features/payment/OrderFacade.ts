import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { OrderModuleIdx as Idx } from '#net/protocol/OrderModuleIdx';
import type { OrderCommands } from './records';

/** The requests of the payment. */
export class OrderFacade extends BaseNetModule<OrderCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netOrder = this.command(Idx.COMMAND_CREATE_ORDER, ['goodsId', 'amount'], new RequestLocks());
  readonly netGetChargeRecord = this.question(Idx.GET_CHARGE_RECORD);
  readonly netUseVoucher = this.command(Idx.USE_VOUCHER, ['orderId'], new RequestLocks());
}
