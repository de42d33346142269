// Offered to servers, data and hosts: nothing in the game calls it.

/**
 * Makes a field that tells its object when it gets another value. The value itself lies in a field of the
 * same name with an underscore in front.
 */
export function watched<T extends object>(onChange: (target: T) => void) {
  return (prototype: T, name: string): void => {
    const key = `_${name}`;
    Object.defineProperty(prototype, name, {
      get(this: Record<string, unknown>) {
        return this[key];
      },
      set(this: Record<string, unknown>, value: unknown) {
        if (this[key] === value) return;
        this[key] = value;
        onChange(this as T);
      },
      configurable: true,
    });
  };
}
