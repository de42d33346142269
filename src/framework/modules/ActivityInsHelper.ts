/** What code below the activities asks of one. */
export interface ActivityFacts {
  isOpen(): boolean;
}

/** Where the activities' model stands, for code that must not depend on it. */
export class ActivityInsHelper {
  static ins: { getActivityVoById(id: number): ActivityFacts | undefined } | undefined;
}
