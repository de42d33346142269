/** The currency of the fighting platform's shop. */
export const PLATFORM_POINTS = 74;

/** Players who are admitted. */
export const CONTESTANTS = 64;

/** When the contestants meet, by the season's phases. */
export const FINALS = { weekday: 6, time: '20:00' };
