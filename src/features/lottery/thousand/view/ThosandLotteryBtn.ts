import { component } from '#engine/scene/ClassRegistry';
import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import { ThousandLotteryParser } from '../ThousandLotteryParser';

/** The menu's button of the thousand draws; it goes with the last round. Data name it in this spelling. */
@component('ThosandLotteryBtn')
export class ThosandLotteryBtn extends BaseMainBtn {
  static override checkIsShow(): boolean {
    return !!ThousandLotteryParser.entered();
  }
}
