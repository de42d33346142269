import { ActivityModule } from '#features/activity/ActivityModule';
import { ChargeTabType } from '#features/recharge/ChargeTabType';
import { ChargeWin } from '#features/recharge/view/ChargeWin';
import { UiId } from '#framework/UiId';
import { LimitGiftParser } from './LimitGiftParser';

export function oneTimeMall(): LimitGiftParser | undefined {
  return ActivityModule.ins.getActivityByUiId(UiId.ONE_TIME_ONLY_MALL, LimitGiftParser);
}

/** Where the mall's currency is sold. */
export function openPackages(): void {
  ChargeWin.openUI(ChargeTabType.ONE);
}
