import type { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { lateModel } from '#model/lateModel';

const NONE: readonly BaseActivityParser[] = [];

/** The activities of the server that belong to a UI id. */
export function activitiesOf(uiId: string): readonly BaseActivityParser[] {
  return lateModel('ActivityModule')?.getActivitiesByClientType(uiId) ?? NONE;
}
