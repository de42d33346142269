/** Tells the tests of a process apart. One that ran out of time goes on in the background, and must not play in the next. */
export const runningTest = { number: 0 };
