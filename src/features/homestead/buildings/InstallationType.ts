/** Buildings with ways of their own, as their rows name them. */
export const InstallationType = {
  /** Buildings that yield something by themselves. */
  RESOURCE: 'RESOURCE',
  /** The field's house. */
  PLANT: 'PLANT',
  /** The furnace. */
  ELIXIR: 'ELIXIR',
  /** The hall. */
  YI_SHI_TING: 'YI_SHI_TING',
} as const;
