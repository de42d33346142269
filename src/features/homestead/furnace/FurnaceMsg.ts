export const FurnaceMsg = {
  /** Another recipe was chosen, or none. */
  INSTALLATION_ELIXIR_SELECT: 'INSTALLATION_ELIXIR_SELECT',
  INSTALLATION_ELIXIR_ACTIVATE: 'INSTALLATION_ELIXIR_ACTIVATE',
  /** The fire was lit. */
  INSTALLATION_ELIXIR_SMELT: 'INSTALLATION_ELIXIR_SMELT',
  /** A batch is ready, or elixirs were taken out. */
  INSTALLATION_ELIXIR_UPDATE: 'INSTALLATION_ELIXIR_UPDATE',
  /** The fire went out. */
  INSTALLATION_ELIXIR_FINISH: 'INSTALLATION_ELIXIR_FINISH',
} as const;
