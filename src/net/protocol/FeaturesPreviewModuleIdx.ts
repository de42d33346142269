// Module id and commands are our own numbers: a server's may differ.

/** Rewards for features that open later. */
export const FeaturesPreviewModuleIdx = {
  MODULE: 26,

  // Requests
  DRAW_REWARD: 1,
} as const;
