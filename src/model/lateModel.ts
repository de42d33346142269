import { moduleByName } from '#framework/decorators';
import type { Modules } from '#framework/Modules';
import { PlatformInfo } from '#framework/PlatformInfo';
import { hasSingleton } from '#framework/singletons';
import type { FeatureModel } from './FeatureNames';

/**
 * The managers that features offer to the layers below them. Each adds its own, as models do with `Modules`:
 *
 *     declare module '#model/lateModel' { interface Managers { GuideMgr: GuideMgr } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Managers {}

type Present = Modules & Managers;

/** The names under which `Used` can be found. A feature that is there and lacks a part of it is not among them. */
type NameOf<Used> = {
  [Name in FeatureModel]: Name extends keyof Present ? (Present[Name] extends Used ? Name : never) : Name;
}[FeatureModel];

const managers = new Map<string, { readonly ins: object }>();

/** Lets the layers below a feature find its manager. Models are found without it. */
export function offered<Name extends keyof Managers>(name: Name) {
  return (cls: { readonly ins: Managers[Name] }): void => {
    if (managers.has(name)) throw new Error(`offered: two managers are called ${name}`);
    managers.set(name, cls as { readonly ins: object });
  };
}

/**
 * A feature's model or manager for code below it; nothing while the feature is not there. `Used` names what the
 * caller uses of it: once the feature is there, the compiler compares.
 */
export function lateModel<Used extends object>(name: NameOf<Used>): Used | undefined {
  const cls = moduleByName.get(name) ?? managers.get(name);
  if (!cls && PlatformInfo.isDebug && hasSingleton(name)) {
    throw new Error(`${name} is there, but hidden from the layers below it. It needs @offered('${name}')`);
  }
  return cls?.ins as Used | undefined;
}
