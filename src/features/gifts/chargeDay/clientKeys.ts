/** Day values of the client data: the window has been shown; it has been shown by a battle. */
export const FIRST_GIFT_SHOWN = 'CHARGE_DAY_GIFT_CYSMA_75801';
export const FIRST_GIFT_SHOWN_BY_BATTLE = 'CHARGE_DAY_GIFT_BATTLE_12133';

/** Holds the end time of the run for which the window has introduced itself. */
export function introducedKey(activityId: number): string {
  return `CHARGE_DAY_GIFT_FIRST_111_${activityId}`;
}
