// biome-ignore lint/suspicious/noExplicitAny: any class can be registered
export type AnyClass<T = unknown> = abstract new (...args: any[]) => T;

const classes = new Map<string, AnyClass>();
const names = new Map<AnyClass, string>();

/** Classes by name. The names are given as text, so that they survive a minified build. */
export class ClassRegistry {
  static register(name: string, cls: AnyClass): void {
    const owner = classes.get(name);
    if (owner && owner !== cls) {
      throw new Error(`Two classes are registered as "${name}". Rename one of them in its @component('${name}').`);
    }
    classes.set(name, cls);
    names.set(cls, name);
  }

  static byName(name: string): AnyClass | undefined {
    return classes.get(name);
  }

  /** The registered name of a class or of an object's class, or undefined. */
  static nameOf(target: object): string | undefined {
    return names.get((typeof target === 'function' ? target : target.constructor) as AnyClass);
  }

  static all(): IterableIterator<[string, AnyClass]> {
    return classes.entries();
  }
}

/** Registers a component class under the name that views, data and nodes use. Some classes have further names. */
export function component(name: string, ...otherNames: string[]): (cls: AnyClass) => void {
  return (cls) => {
    for (const each of [...otherNames, name]) ClassRegistry.register(each, cls);
  };
}
