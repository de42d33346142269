import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import { ZeroBuyParser } from '../ZeroBuyParser';

/** The menu button of the zero-price offer. It doesn't ask the setting's condition. */
export class ZeroBuyBtn extends BaseMainBtn {
  static override checkIsShow(): boolean {
    return !!ZeroBuyParser.current();
  }
}
