import { ActivityModule } from '#features/activity/ActivityModule';
import { ChargeTabType } from '#features/recharge/ChargeTabType';
import { ChargeWin } from '#features/recharge/view/ChargeWin';
import { UiId } from '#framework/UiId';
import type { RewardSO } from '#model/reward/RewardSO';
import { type LimitGift, LimitGiftParser } from './LimitGiftParser';

export function oneTimeMall(): LimitGiftParser | undefined {
  return ActivityModule.ins.getActivityByUiId(UiId.ONE_TIME_ONLY_MALL, LimitGiftParser);
}

/** What the mall sells, the dearest first. */
export function bestGoods(mall: LimitGiftParser | undefined): RewardSO[] {
  const costOf = ({ costItems }: LimitGift) => costItems?.item1st?.amount ?? 0;
  const goods = [...(mall?.newServiceGiftLos() ?? [])].sort((a, b) => costOf(b) - costOf(a));
  return goods.flatMap(({ rewards }) => rewards?.item1st ?? []);
}

/** Leads to where the mall's currency is sold. */
export function openPackages(): void {
  ChargeWin.openUI(ChargeTabType.ONE);
}
