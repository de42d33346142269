import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import { Subscribe } from '../Subscribe';

/** Stands in the menu until the subscription's gift is taken. */
export class SubscribeGiftBtn extends BaseMainBtn {
  static override checkIsShow(): boolean {
    return Subscribe.isGiftOffered();
  }
}
