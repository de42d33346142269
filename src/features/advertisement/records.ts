import type { Bare } from '#framework/requests/Commands';
import type { AdvertisementModuleIdx as Idx } from '#net/protocol/AdvertisementModuleIdx';

export interface AdvertisementInfo {
  /** Today's viewings by placement. */
  viewTimes?: Record<string, number> | null;
}

export interface AdvertisementCommands {
  [Idx.REQ_VIEW_AD](args: { type: string }): Bare<number>;
  [Idx.VIEW_AD_FINISH](): Bare<number>;
}
