// Module id and commands are our own numbers: a server's may differ.

/** Meridians. */
export const VeinModuleIdx = {
  MODULE: 14,

  // Requests
  INFO: 1,
  CHONG_ACUPOINTS: 2,
  WARM: 3,
  CI_VEIN: 4,
  COMPOSITION: 5,
  COMPOSITION_RATE: 6,
  COMPOSITION_ONE_KEY: 7,
} as const;
