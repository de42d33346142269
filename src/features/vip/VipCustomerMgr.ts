import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { VipCustomerWin } from './view/VipCustomerWin';

const WAS_SHOWN_KEY = 'VIP_CUSTOMER';

/** Introduces a personal contact, once, to a player who has charged enough. */
@SingletonM
export class VipCustomerMgr extends Listener {
  declare static readonly ins: VipCustomerMgr;

  init(): void {
    this.regViewFun(OrderModule.ins, OrderMsg.MONEY_CHANGE, this.checkPopFace);
  }

  /** Nothing while the channel has no contact, or the player has charged too little. */
  get contact() {
    const contact = SdkFacade.channelObj?.customerInfo;
    return contact && OrderModule.ins.money() >= contact.customerOpenCondition ? contact : undefined;
  }

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.VIP_CUSTOMER);
  }

  /** Whether the window may open by itself, and whether a button leads to it. */
  isPopFace(): boolean {
    return this.isOpen() && !!this.contact;
  }

  /** Opens the window by itself, once for each player. */
  checkPopFace(): void {
    if (!this.isPopFace() || ClientDataModule.ins.getValue(WAS_SHOWN_KEY)) return;
    VipCustomerWin.openUI();
    ClientDataModule.ins.setValue(WAS_SHOWN_KEY, true);
  }
}
