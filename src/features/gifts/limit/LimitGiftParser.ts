import type { Id } from '#framework/requests/Commands';
import type { TableRow } from '#tables/core/TableRow';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import type { LimitedContent } from '../records';
import { LimitedParser, NO_LIMIT } from './LimitedParser';

export type LimitGift = TableRow<typeof LimitGiftConfigLO>;

/** A shop of limited gifts. */
export class LimitGiftParser extends LimitedParser<LimitedContent, LimitGift> {
  override get isChargedALL(): boolean {
    return this.newServiceGiftLos().every(
      ({ id, chargeId, totalLimit }) => !chargeId || (totalLimit > 0 && this.totalBuyTimes(id) >= totalLimit),
    );
  }

  override newServiceGiftLos(): readonly LimitGift[] {
    return LimitGiftConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  override newServiceGiftLo(giftId: Id): LimitGift | undefined {
    return LimitGiftConfigLO.get(giftId);
  }

  override isInfinite(giftId: Id): boolean {
    const gift = this.newServiceGiftLo(giftId);
    return gift?.dailyLimit === NO_LIMIT || gift?.totalLimit === NO_LIMIT;
  }
}
