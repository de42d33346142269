/** The currency of the fighting platform's shop. */
export const PLATFORM_POINTS = 73;

/** Players who are admitted. */
export const CONTESTANTS = 64;
