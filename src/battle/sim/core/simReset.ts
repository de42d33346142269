const resets: (() => void)[] = [];

/** Registers a function that resets what a module of the simulation keeps between battles. */
export function onSimReset(reset: () => void): void {
  resets.push(reset);
}

/** Resets the simulation to its state after loading, for tests and for tables that were loaded again. */
export function resetSim(): void {
  for (const reset of resets) reset();
}
