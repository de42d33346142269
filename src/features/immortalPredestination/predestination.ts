import { ActivityModule } from '#features/activity/ActivityModule';
import { ChargeSignParser } from '#features/chargeActivities/ChargeSignParser';
import { FundParser } from '#features/fund/FundParser';
import { CommonGiftParser } from '#features/gifts/common/CommonGiftParser';
import { UiId } from '#framework/UiId';

// The three activities of the event.

export const heldSign = () => ActivityModule.ins.getActivityByUiId(UiId.IMMORTAL_PREDESTINATION_SIGN, ChargeSignParser);
export const heldFund = () => ActivityModule.ins.getActivityByUiId(UiId.IMMORTAL_PREDESTINATION_FUND, FundParser);
export const heldGifts = () =>
  ActivityModule.ins.getActivityByUiId(UiId.IMMORTAL_PREDESTINATION_GIFT, CommonGiftParser);
