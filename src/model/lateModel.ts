import { moduleByName } from '#framework/decorators';

const managers = new Map<string, { readonly ins: object }>();

/** Lets the layers below a feature find its manager by name. Models are found without it. */
export function offered(name: string) {
  return (cls: object): void => {
    if (managers.has(name)) throw new Error(`offered: two managers are called ${name}`);
    managers.set(name, cls as { readonly ins: object });
  };
}

/**
 * A model or manager of a feature above this layer, by its class's name; nothing while the feature is not
 * there. `Shape` names what the caller uses of it.
 */
export function lateModel<Shape extends object>(name: string): Partial<Shape> | undefined {
  return (moduleByName.get(name) ?? managers.get(name))?.ins as Partial<Shape> | undefined;
}
