/** A request that nobody answers, or an answer that threw. A visitor plays on; tests and the browser run fail. */
export const faults = {
  report: (error: Error): void => console.error(error),
};
