import type { FeatureModel } from '#model/FeatureNames';
import { lateModel, offered } from '#model/lateModel';

const standIns = new Map<FeatureModel, object>();

/**
 * Answers for a feature that isn't built in, so that views which ask it can be seen. To all else it answers nothing.
 * The samples share a page: a later one adds its answers.
 */
export function standIn(name: FeatureModel, members: object): void {
  const known = standIns.get(name);
  if (known) Object.assign(known, members);
  if (known || lateModel(name)) return;
  standIns.set(name, members);
  const ins = new Proxy(members, {
    get: (target, key) => (key in target ? Reflect.get(target, key) : () => undefined),
  });
  offered(name as never)({ ins: ins as never });
}
