/** Tells the tests of a process apart: one that ran out of time goes on, and must not play in the next. */
export const runningTest = { number: 0 };
