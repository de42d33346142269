export const FeaturesPreviewMsg = {
  /** A preview was drawn. */
  FEATURES_PREVIEW_UPDATE: 'FEATURES_PREVIEW_UPDATE',
  /** A new day may have met conditions. */
  FEATURES_PREVIEW_ZERO: 'FEATURES_PREVIEW_ZERO',
} as const;
