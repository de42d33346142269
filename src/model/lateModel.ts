import { moduleByName } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import type { Modules } from '#framework/modules/Modules';
import { hasSingleton } from '#framework/modules/singletons';

/**
 * The managers that features offer to the layers below them. Each adds its own, as models do with `Modules`:
 *
 *     declare module '#model/lateModel' { interface Managers { GuideMgr: GuideMgr } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Managers {}

type Models = Modules & Managers;

const managers = new Map<string, { readonly ins: object }>();

/** Lets code below a feature find its manager by name. Models are found without this. */
export function offered<Name extends keyof Managers>(name: Name) {
  return (cls: { readonly ins: Managers[Name] }): void => {
    if (managers.has(name)) throw new Error(`offered: two managers are called ${name}`);
    managers.set(name, cls as { readonly ins: object });
  };
}

/** A feature's model or manager, for code below it. Undefined while the feature isn't loaded. */
export function lateModel<Name extends keyof Models>(name: Name): Models[Name] | undefined {
  const cls = moduleByName.get(name) ?? managers.get(name);
  if (!cls && PlatformInfo.isDebug && hasSingleton(name)) {
    throw new Error(`${name} is there, but hidden from the layers below it. It needs @offered('${name}')`);
  }
  return cls?.ins as Models[Name] | undefined;
}
