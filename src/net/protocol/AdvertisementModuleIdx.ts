/** Rewarded advertisements. */
export const AdvertisementModuleIdx = {
  MODULE: 41,

  // Requests
  REQ_VIEW_AD: 1,
  VIEW_AD_FINISH: 2,
} as const;
