import { UiId } from '#framework/UiId';

/** One key for all hunts but that of good and evil. */
export const LOULAN_SILENCED = 'LOULAN_POP_FACE_12138';
export const goodOrEvilSilenced = (activityId: number) => `MartialArtsGoodOrEvilToFaceWin_ActivityId-${activityId}`;

/** The day value that keeps the greeting of a treasure hunt away. */
export function huntSilencedKey({ activityId, clientType }: { activityId: number; clientType: string }): string {
  return clientType === UiId.LOULAN_LOTTERY_GRAND_2 ? goodOrEvilSilenced(activityId) : LOULAN_SILENCED;
}
