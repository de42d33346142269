/** The currency of the fighting platform's shop. */
export const PLATFORM_POINTS = 74;

/** Players who are admitted. */
export const CONTESTANTS = 64;
