/** What code below the activities asks of one. */
export interface ActivityFacts {
  isOpen(): boolean;
  /** Days since it opened, the first is 1; -1 while it is not open. */
  getOpenDay(): number;
  /** Of the first charge: it runs, whatever is left to draw. */
  isActivityOpen?(): boolean;
  isBuy?(): boolean;
  /** Of a fund. */
  readonly hasBuy?: boolean;
  /** Of a fund: calendar days, the first is 1. */
  readonly openDay?: number;
}

/** Where the activities' model stands, for code that must not depend on it. */
export class ActivityInsHelper {
  static ins: { getActivityVoById(id: number): ActivityFacts | undefined } | undefined;
}
