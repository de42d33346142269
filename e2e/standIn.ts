import type { FeatureModel } from '#model/FeatureNames';
import { lateModel, offered } from '#model/lateModel';

/** Answers for a feature that isn't built in, so that views which ask it can be seen. */
export function standIn(name: FeatureModel, members: object): void {
  if (!lateModel(name)) offered(name as never)({ ins: members as never });
}
