const lazies = new Map<object, () => object>();
const names = new Set<string | undefined>();
const resets: (() => void)[] = [];

/** Gives the class a static `ins`, created when it is first read. */
export function defineSingleton(cls: object, create: () => object): void {
  lazies.set(cls, create);
  names.add((cls as { name?: string }).name);
  Object.defineProperty(cls, 'ins', {
    configurable: true,
    get(): object {
      const value = create();
      Object.defineProperty(cls, 'ins', { configurable: true, value });
      return value;
    },
  });
}

export function hasSingleton(name: string): boolean {
  return names.has(name);
}

/** Registers a reset of state outside of an `ins`, for tests. Call it at the top level of a file. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

/** Drops every `ins`. Each is created anew at its next use. */
export function resetSingletons(): void {
  for (const reset of resets) reset();
  for (const [cls, create] of lazies) defineSingleton(cls, create);
}
