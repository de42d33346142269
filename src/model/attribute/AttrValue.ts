/** One attribute bonus. Its type is a row of `PlayValuesLO`. */
export interface AttrValue {
  readonly type: string;
  readonly value: number;
  /** What an upgrade would add, for views that show it. */
  readonly addValue?: number;
}

/** Values by attribute name. A calculation adds the keys that it derives. */
export type AttrSums = Record<string, number>;
