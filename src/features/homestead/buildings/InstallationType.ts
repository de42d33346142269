/** Buildings with ways of their own, as their rows name them. */
export const InstallationType = {
  /** It yields something by itself. */
  RESOURCE: 'RESOURCE',
  /** The field's house. */
  PLANT: 'PLANT',
  /** The furnace. */
  ELIXIR: 'ELIXIR',
  /** The hall. */
  YI_SHI_TING: 'YI_SHI_TING',
} as const;
