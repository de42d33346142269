/** What code below the activities asks of one. */
export interface ActivityState {
  readonly isOpen: boolean;
  readonly isActivityOpen?: boolean;
  readonly isBuy?: boolean;
  /** Days since it opened; the first is 1. */
  readonly openDay?: number;
  readonly getOpenDay?: number;
}

/** Where the activities' model stands, for code that must not depend on it. */
export class ActivityInsHelper {
  static ins: { getActivityVoById(id: number): ActivityState | undefined } | undefined;
}
