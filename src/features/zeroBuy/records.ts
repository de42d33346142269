import type { Id } from '#framework/requests/Commands';

export interface ZeroBuyContent {
  /** Server milliseconds; absent until the offer is bought. */
  buyTime?: number | null;
  configId?: number;
  /** The day rewards that have been claimed. */
  drawIds?: Id[];
}
