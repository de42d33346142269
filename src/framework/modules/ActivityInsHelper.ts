/** The part of an activity that code below the activities uses. */
export interface ActivityFacts {
  isOpen(): boolean;
}

/** Gives access to the model of activities for code that must not import it. */
export class ActivityInsHelper {
  static ins: { getActivityVoById(id: number): ActivityFacts | undefined } | undefined;
}
