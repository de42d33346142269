const lazies = new Map<object, () => object>();
const names = new Set<string | undefined>();
const resets: (() => void)[] = [];

/** Gives the class an `ins` that is made when it is first read and stays. */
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

/** For state that cannot live in an `ins`: called at the top level of its file, so that tests start without it. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

/** Every `ins` is made anew at its next use. */
export function resetSingletons(): void {
  for (const reset of resets) reset();
  for (const [cls, create] of lazies) defineSingleton(cls, create);
}
