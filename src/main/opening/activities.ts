import { lateModel } from '#model/lateModel';

/** What the main screen asks of an activity. */
export interface HeldActivity {
  isOpen(): boolean;
  /** Server milliseconds. */
  readonly endTime: number;
}

interface Activities {
  getActivitiesByClientType(uiId: string): readonly HeldActivity[] | undefined;
}

const NONE: readonly HeldActivity[] = [];

/** The activities that the server holds behind a UI id. */
export function activitiesOf(uiId: string): readonly HeldActivity[] {
  return lateModel<Activities>('ActivityModule')?.getActivitiesByClientType(uiId) ?? NONE;
}
