import type { FeatureModel } from '#model/FeatureNames';
import { lateModel, offered } from '#model/lateModel';

/** Answers for a feature that isn't built in, so that views which ask it can be seen. To all else it answers nothing. */
export function standIn(name: FeatureModel, members: object): void {
  if (lateModel(name)) return;
  const ins = new Proxy(members, {
    get: (target, key) => (key in target ? Reflect.get(target, key) : () => undefined),
  });
  offered(name as never)({ ins: ins as never });
}
