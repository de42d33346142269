import type { AnimationJson } from './SkeletonJson';
import type { ChannelTimeline } from './SkeletonParts';
import type { SkeletonPose } from './SkeletonPose';

/** Changes bones after their animation, such as a hand that holds on to something. */
export interface PoseConstraint {
  readonly order: number;
  apply(pose: SkeletonPose): void;
  /** Adds what an animation says about this constraint. */
  readKeys(animation: AnimationJson, channels: ChannelTimeline[]): void;
}
