/** The line or the server has failed: the same question may well be answered later. */
export class OutageError extends Error {}
