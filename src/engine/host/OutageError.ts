/** The line or the server has failed, so the same request may succeed later. */
export class OutageError extends Error {}
