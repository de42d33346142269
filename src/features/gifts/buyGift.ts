import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { App } from '#framework/App';
import type { CostSOs } from '#model/reward/CostSOs';

interface Offer {
  id: number;
  activityId: number;
  chargeId: number;
  costs?: CostSOs | undefined;
}

/** Gets a gift in the way that its state says. The parser counts it and shows it. */
export function buyGift({ id, activityId, chargeId, costs }: Offer, state: PurchaseState, count = 1): void {
  const take = () => ActivityNetCmd.ins.buyGoods(activityId, id, count, null, id, count);
  if (state === PurchaseState.CHARGE) {
    ActivityNetCmd.ins.order(activityId, id, count, chargeId);
  } else if (state === PurchaseState.ADVERTISEMENT) {
    if (ActivityNetCmd.ins.isOnItsWay('buy', activityId, id)) return;
    const { COMMON_GIFT } = AdvertisementType;
    const videos = AdvertisementModule.ins;
    // Each gift has a limit of its own, so their videos may have none.
    const isLimited = videos.adFreeTotalTimes(COMMON_GIFT) > 0;
    if (isLimited && videos.residueAdTimes(COMMON_GIFT) <= 0) App.tips.toast('今日已无次数');
    else void videos.watchAdvertisement(COMMON_GIFT, (isWatched) => isWatched && take());
  } else if (state === PurchaseState.FREE || (state === PurchaseState.COST && costs?.isEnough(true, count))) {
    take();
  }
}
