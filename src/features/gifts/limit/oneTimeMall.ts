import { ActivityModule } from '#features/activity/ActivityModule';
import { ChargeTabType } from '#features/recharge/ChargeTabType';
import { ChargeWin } from '#features/recharge/view/ChargeWin';
import { UiId } from '#framework/UiId';
import { bestFirst } from '#model/reward/bestFirst';
import type { RewardSO } from '#model/reward/RewardSO';
import { LimitGiftParser } from './LimitGiftParser';

export function oneTimeMall(): LimitGiftParser | undefined {
  return ActivityModule.ins.getActivityByUiId(UiId.ONE_TIME_ONLY_MALL, LimitGiftParser);
}

/** What it sells, the best first. */
export function bestGoods(mall: LimitGiftParser | undefined): RewardSO[] {
  return bestFirst(mall?.newServiceGiftLos().flatMap(({ rewards }) => rewards?.item1st ?? []) ?? []);
}

/** Where the mall's currency is sold. */
export function openPackages(): void {
  ChargeWin.openUI(ChargeTabType.ONE);
}
