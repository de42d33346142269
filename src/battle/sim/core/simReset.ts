const resets: (() => void)[] = [];

/** For modules of the simulation that keep something between two battles. */
export function onSimReset(reset: () => void): void {
  resets.push(reset);
}

/** The simulation as it was when it was loaded: for tests, and for tables that were loaded anew. */
export function resetSim(): void {
  for (const reset of resets) reset();
}
