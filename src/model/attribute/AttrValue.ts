/** One attribute bonus; the type is a row of `PlayValuesLO`. */
export interface AttrValue {
  readonly type: string;
  readonly value: number;
  /** What an upgrade would add, where a view shows it. */
  readonly addValue?: number;
}

/** Values by attribute name; a calculation adds the keys that it derives. */
export type AttrSums = Record<string, number>;
