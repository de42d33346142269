import { hostSources } from '#framework/core/hostSources';

/** One of them, by chance. */
export function anyOf<T>(things: readonly T[]): T {
  const thing = things[Math.floor(hostSources.random() * things.length)];
  if (thing === undefined) throw new Error('Sandbox: there is nothing to choose from');
  return thing;
}
