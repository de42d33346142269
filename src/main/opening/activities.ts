import type { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { lateModel } from '#model/lateModel';

const NONE: readonly BaseActivityParser[] = [];

export function activitiesOf(uiId: string): readonly BaseActivityParser[] {
  return lateModel('ActivityModule')?.getActivitiesByClientType(uiId) ?? NONE;
}
