import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { activity } from './activityRows';

/** As `activity`, for one that itself opens only with the function behind which it is shown. */
export const activityWithFunction = (id: number, activityType: string, clientType = activityType) => ({
  ...activity(id, activityType, clientType),
  conditionId: openingConditionOf(clientType),
});
