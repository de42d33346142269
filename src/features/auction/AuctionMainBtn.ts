import { TimerMgr } from '#framework/time/TimerMgr';
import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import type { UiSetting } from '#main/opening/UiSettings';
import { AuctionTypeConfigLO } from '#tables/auction/AuctionTypeConfigLO';
import { AuctionModule } from './AuctionModule';

/** An auction in a menu: there until its site ends, with the time until then. */
export class AuctionMainBtn extends BaseMainBtn {
  static override checkIsShow(row: UiSetting | undefined): boolean {
    return BaseMainBtn.checkIsShow(row) && endTimeOf(row) > TimerMgr.time;
  }

  override onSetData(): void {
    const endTime = endTimeOf(this.uiSettingLo);
    if (endTime > TimerMgr.time) this.setCountDown(endTime);
    else this.clearCountDown();
  }
}

function endTimeOf(row: UiSetting | undefined): number {
  const type = AuctionTypeConfigLO.getMultiOne(['uiId'], [row?.id ?? ''])?.id;
  return AuctionModule.ins.getAuctionSite(type ?? '')?.endTime ?? 0;
}
