export const FeaturesPreviewMsg = {
  /** A gift of the preview was drawn. */
  FEATURES_PREVIEW_UPDATE: 'FEATURES_PREVIEW_UPDATE',
  /** A new day has begun, which may have met conditions. */
  FEATURES_PREVIEW_ZERO: 'FEATURES_PREVIEW_ZERO',
} as const;
