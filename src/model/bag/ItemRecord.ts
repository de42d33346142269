/** One stack, as the server sends it. An amount of 0 means that it is gone. */
export interface ItemRecord {
  id: number;
  /** Row of `ItemConfigLO`. */
  baseId: number;
  amount: number;
  content: unknown;
  owner: number | string;
  timeLine: unknown;
}
