/** Latent cultivation of martial arts. */
export const CultivationModuleIdx = {
  MODULE: 110,

  // Requests
  CULTIVATE: 1,
  UP_TIER: 2,
  COMPOSE: 3,
  ONE_KEY_COMPOSE: 4,
  BACK: 5,
} as const;
