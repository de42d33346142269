import { hostSources } from '#framework/core/hostSources';

/** One of them, by chance. */
export function anyOf<T>(things: readonly T[]): T {
  const thing = things[Math.floor(hostSources.random() * things.length)];
  if (thing === undefined) throw new Error('Sandbox: there is nothing to choose from');
  return thing;
}

/** One of them, each as often as its share of all weights. */
export function anyByWeight<T>(things: readonly T[], weightOf: (thing: T) => number): T {
  let roll = hostSources.random() * things.reduce((sum, thing) => sum + weightOf(thing), 0);
  for (const thing of things) {
    roll -= weightOf(thing);
    if (roll < 0) return thing;
  }
  return anyOf(things);
}
